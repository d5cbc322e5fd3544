import type { ApsTeamMember } from '@/core/api/types';
import { fieldsOf } from '../http';
import { ownState } from '../ownState';
import type { Patient, Professional } from '../world';
import { photoAddress, professionals } from '../world/professionals';
import { forPatients, ok, refuse } from './answers';

/** The care team. Members of the same profession are not neighbours, because the platform does not sort the team. */
const teamIds = [10_100, 200, 10_101];

const careOf = ownState((patient: Patient) => ({
  team: patient.hasCareTeam ? teamIds.flatMap((id) => professionals.filter((one) => one.id === id)) : [],
  hasAnswered: false,
}));

const member = (professional: Professional, origin: string): ApsTeamMember => ({
  idProfessional: professional.id,
  name: `${professional.type.id === 'MEDICO' ? 'Dra ' : ''}${professional.name}`,
  photo: photoAddress(professional, origin),
  specialty: professional.specialty,
  professionalType: { id: professional.type.id, descricao: professional.type.descricao },
  council: professional.type.tipoConselho,
  uf: 'SP',
});

const occupations = [
  '2235-05 - Enfermeiro',
  '2251-25 - Médico clínico',
  '2312-10 - Professor da educação de jovens e adultos',
  '2313-05 - Professor de ciências exatas e naturais',
  '2321-65 - Professor de português no ensino médio',
  '2345-20 - Professor de ensino superior na área de didática',
  '2410-05 - Advogado',
  '2611-25 - Jornalista',
  '3311-05 - Professor de nível médio na educação infantil',
  '4110-10 - Assistente administrativo',
  '4221-05 - Recepcionista em geral',
  '5132-05 - Cozinheiro geral',
  '5162-20 - Cuidador de idosos',
  '5211-10 - Vendedor de comércio varejista',
  '7152-10 - Pedreiro',
  '7823-05 - Motorista de carro de passeio',
  '9999-99 - Técnico-administrativo aposentado',
].map((value, index) => ({ id: 501 + index, value }));

const healthClasses = ['Muito boa', 'Boa', 'Regular', 'Ruim'].map((name, index) => ({ id: index + 1, name }));

const surveyFields = ['profession', 'physicalActivity', 'disease', 'ratingMentalHealth', 'physicalHealth'];

export const routes = forPatients({
  'GET R/primary-health-care/patient-form-answered': ({ patient }) => ok(careOf(patient).hasAnswered),

  'GET R/primary-health-care/list-patient-team': ({ patient, origin }) => {
    const { team } = careOf(patient);
    return ok(team.length > 0 ? team.map((professional) => member(professional, origin)) : null);
  },

  'GET R/primary-health-care/has-professional-in-patient-team/:id': ({ patient, params }) =>
    ok(careOf(patient).team.some(({ id }) => String(id) === params.id)),

  'GET R/user/cbos': () => ok(occupations),
  'GET R/primary-health-care/list-health-physical': () => ok(healthClasses),

  'POST R/primary-health-care/save-form': ({ patient, body }) => {
    const form = fieldsOf(body);
    if (surveyFields.some((field) => !form[field])) return refuse(400, 'Responda todas as perguntas.');
    careOf(patient).hasAnswered = true;
    return ok({ id: patient.id });
  },
});

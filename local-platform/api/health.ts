import { ownState } from '../ownState';
import { matchesSearch } from '../typed';
import type { Patient } from '../world';
import { forPatients, ok } from './answers';

const catalogue = (firstId: number, names: string[]) =>
  names.map((descricao, index) => ({ id: firstId + index, descricao }));

export const symptoms = catalogue(1, [
  'Dor de cabeça',
  'Febre',
  'Tosse',
  'Dor de garganta',
  'Dor nas costas',
  'Enjoo',
  'Cansaço',
  'Coriza',
  'Diarreia',
  'Dor de barriga',
  'Dor no peito',
  'Falta de ar',
  'Tontura',
  'Vômito',
  'Azia',
  'Coceira na pele',
  'Dor de dente',
  'Dor de ouvido',
  'Dor nas articulações',
  'Dor nos olhos',
  'Formigamento nas mãos',
  'Insônia',
  'Inchaço nas pernas',
  'Manchas na pele',
  'Palpitação',
  'Perda de apetite',
  'Rouquidão',
  'Suor noturno',
]);
/** How many symptoms count as common, by professional type: the first ones of the list. */
const commonSymptomCount = { MEDICO: 14, ENFERMEIRO: 8 };

const illnesses = catalogue(101, [
  'Ansiedade',
  'Asma',
  'Bronquite crônica',
  'Colesterol alto',
  'Depressão',
  'Diabetes',
  'Enxaqueca',
  'Hipertensão',
  'Problemas na tireoide',
  'Rinite alérgica',
  'Anemia',
  'Artrose',
  'Cirrose',
  'Endometriose',
  'Epilepsia',
  'Gastrite',
  'Glaucoma',
  'Insuficiência renal',
  'Lúpus',
  'Osteoporose',
]);
const commonIllnesses = illnesses.slice(0, 10);

const medicines = [
  'AMOXICILINA 500MG',
  'ATENOLOL 25MG',
  'DIPIRONA 500MG',
  'DIPIRONA 1G',
  'DIPIRONA GOTAS',
  'IBUPROFENO 400MG',
  'INSULINA NPH',
  'LEVOTIROXINA 50MCG',
  'LOSARTANA 50MG',
  'METFORMINA 850MG',
  'OMEPRAZOL 20MG',
  'PARACETAMOL 750MG',
  'PENICILINA G',
  'SINVASTATINA 20MG',
  'SULFADIAZINA 500MG',
].map((nome, index) => ({
  idMedicamento: 501 + index,
  nome,
  classeTerapeutica: '',
  principioAtivo: nome.split(' ')[0],
}));

/** Health data on file before the patient enters any. Only Beatriz has some. */
const recordOf = ownState(({ name }: Patient) => {
  if (name !== 'Beatriz Lima') return { illnesses: [], medicines: [], allergies: undefined };
  return {
    illnesses: [{ doencaTriagem: illnesses[1] }, { doencaTriagem: illnesses[14] }],
    medicines: [medicines[8], medicines[9]].map((medicine, index) => ({
      dose: index + 1,
      medicamento: {
        id: medicine?.idMedicamento,
        nome: medicine?.nome,
        classeTerapeutica: '',
        principioAtivo: '',
      },
    })),
    allergies: {
      temAlergiaMedicamentos: 'SIM',
      temAlergiaContrasteIodo: 'NAO',
      temAlergiaFrutosDoMar: 'NAO_SEI',
      alergiasMedicamentos: [{ alergia: 'PENICILINA', codigoPrincipioAtivo: 77 }],
    },
  };
});

/** Catalogues that patients choose from, and the patient's own health records. */
export const routes = forPatients({
  'GET P/sintomas/top/:type': ({ params }) =>
    ok(
      symptoms.slice(
        0,
        commonSymptomCount[params.type as keyof typeof commonSymptomCount] ?? commonSymptomCount.MEDICO,
      ),
    ),
  'GET P/sintomas/autocomplete/:text': ({ params }) =>
    ok(symptoms.filter(({ descricao }) => matchesSearch(params.text, descricao))),

  'GET P/doencas-triagem': () => ok(commonIllnesses),
  'GET P/doencas-triagem/autocomplete/:text': ({ params }) =>
    ok(illnesses.filter(({ descricao }) => matchesSearch(params.text, descricao))),

  'GET P/util/medicamento/buscar/:text': ({ params }) =>
    ok(medicines.filter(({ nome }) => matchesSearch(params.text, nome))),

  'GET P/doencas': ({ patient }) => ok(recordOf(patient).illnesses),
  'GET P/medicamentos': ({ patient }) => ok(recordOf(patient).medicines),
  'GET P/alergias': ({ patient }) => ok(recordOf(patient).allergies),
});

import type { Professional } from './types';

const doctor = { id: 'MEDICO', descricao: 'Médico(a)', tipoConselho: 'CRM' };
const nurse = { id: 'ENFERMEIRO', descricao: 'Enfermeiro(a)', tipoConselho: 'COREN' };
const psychologist = { id: 'PSICOLOGO', descricao: 'Psicólogo(a)', tipoConselho: 'CRP' };
const nutritionist = { id: 'NUTRICIONISTA', descricao: 'Nutricionista', tipoConselho: 'CRN' };

/** They work for every clinic of every world. The first of each type answers the queue. */
export const professionals: Professional[] = [
  {
    id: 1,
    name: 'Helena Prado',
    sex: 'F',
    registration: 'CRM 104233 SP',
    specialty: 'Clínica geral',
    specialtyId: 1,
    type: doctor,
  },
  {
    id: 2,
    name: 'Marcos Teixeira',
    sex: 'M',
    registration: 'CRM 88120 SP',
    specialty: 'Dermatologia',
    specialtyId: 2,
    type: doctor,
  },
  {
    id: 3,
    name: 'Luísa Barros',
    sex: 'F',
    registration: 'COREN 55871 SP',
    specialty: 'Enfermagem',
    specialtyId: 3,
    type: nurse,
  },
  {
    id: 4,
    name: 'Renato Dias',
    sex: 'M',
    registration: 'CRP 30911 SP',
    specialty: 'Psicologia',
    specialtyId: 4,
    type: psychologist,
  },
  {
    id: 5,
    name: 'Sofia Meireles',
    sex: 'F',
    registration: 'CRN 21045 SP',
    specialty: 'Nutrição',
    specialtyId: 5,
    type: nutritionist,
  },
];

export const professionalFor = (typeId: string): Professional =>
  professionals.find(({ type }) => type.id === typeId) ?? (professionals[0] as Professional);

import type { Professional } from './types';

const types = {
  MEDICO: { id: 'MEDICO', descricao: 'Médico(a)', tipoConselho: 'CRM' },
  ENFERMEIRO: { id: 'ENFERMEIRO', descricao: 'Enfermeiro(a)', tipoConselho: 'COREN' },
  PSICOLOGO: { id: 'PSICOLOGO', descricao: 'Psicólogo(a)', tipoConselho: 'CRP' },
  NUTRICIONISTA: { id: 'NUTRICIONISTA', descricao: 'Nutricionista', tipoConselho: 'CRN' },
};

const pick = (list: string[], index: number) => list[index % list.length] as string;

/**
 * The drawings that can portray each professional type. The first one is the drawing that the app uses for the type.
 */
const faces: Record<keyof typeof types, string[]> = {
  MEDICO: ['doctor', 'physiotherapist', 'psychiatrist', 'dentist', 'nutritionist', 'nurse'],
  ENFERMEIRO: ['nurse', 'physiotherapist'],
  PSICOLOGO: ['psychologist', 'speechTherapist', 'socialWorker', 'partnerPsychologist'],
  NUTRICIONISTA: ['nutritionist', 'psychiatrist', 'dentist'],
};

/** One in six has no photo. */
const photoOf = (typeId: keyof typeof types, sex: string, index: number) =>
  index % 6 === 5 ? undefined : `${pick(faces[typeId], index)}-${sex === 'F' ? 'woman' : 'man'}`;

type Specialty = { id: number; name: string; about: string; typeId: keyof typeof types; count: number };

export const specialties: Specialty[] = [
  {
    id: 2,
    name: 'Clínica geral',
    about: 'Para cuidar da sua saúde como um todo.',
    typeId: 'MEDICO',
    count: 6,
  },
  { id: 1, name: 'Cardiologia', about: 'Coração, pressão e circulação.', typeId: 'MEDICO', count: 30 },
  { id: 11, name: 'Dermatologia', about: 'Pele, cabelos e unhas.', typeId: 'MEDICO', count: 4 },
  { id: 4, name: 'Gastroenterologia', about: 'Estômago, fígado e intestinos.', typeId: 'MEDICO', count: 3 },
  { id: 6, name: 'Ginecologia', about: 'Saúde da mulher em todas as fases.', typeId: 'MEDICO', count: 4 },
  { id: 3, name: 'Neurologia', about: 'Dores de cabeça, memória e sono.', typeId: 'MEDICO', count: 2 },
  { id: 5, name: 'Pediatria', about: 'Saúde de bebês, crianças e adolescentes.', typeId: 'MEDICO', count: 4 },
  { id: 101, name: 'Enfermagem', about: 'Orientação do seu tratamento.', typeId: 'ENFERMEIRO', count: 2 },
  { id: 102, name: 'Psicologia', about: 'Conversas sobre o que você sente.', typeId: 'PSICOLOGO', count: 4 },
  { id: 103, name: 'Nutrição', about: 'Hábitos e alimentação saudáveis.', typeId: 'NUTRICIONISTA', count: 3 },
];

/** Name and sex of the first professional of a specialty. The first of each type answers the queue. */
const first: Record<string, [name: string, sex: string]> = {
  'Clínica geral': ['Helena Prado', 'F'],
  Dermatologia: ['Marcos Teixeira', 'M'],
  Enfermagem: ['Luísa Barros', 'F'],
  Psicologia: ['Renato Dias', 'M'],
  Nutrição: ['Sofia Meireles', 'F'],
};
const women = ['Alice', 'Bianca', 'Cecília', 'Débora', 'Elisa', 'Fernanda', 'Isabel', 'Joana', 'Lívia'];
const men = ['André', 'Bruno', 'Caio', 'Davi', 'Fábio', 'Gustavo', 'Heitor', 'Ivan'];
const families = [
  'Silva',
  'Moreira',
  'Campos',
  'Figueira',
  'Nogueira',
  'Silveira',
  'Queiroz',
  'Duarte',
  'Lacerda',
  'Ramos',
  'Pires',
];

/** The professionals work for every clinic of every world. */
export const professionals: Professional[] = specialties.flatMap(
  ({ id: specialtyId, name: specialty, typeId, count }) =>
    Array.from({ length: count }, (_, index): Professional => {
      const id = specialtyId * 100 + index;
      const isWoman = (id + index) % 2 === 0;
      const [name, sex] = (index === 0 && first[specialty]) || [
        `${pick(isWoman ? women : men, id)} ${pick(families, id + index * 3)}`,
        isWoman ? 'F' : 'M',
      ];
      const type = types[typeId];
      return {
        id,
        name,
        sex,
        registration: `${type.tipoConselho} ${80_000 + id * 7} SP`,
        specialty,
        specialtyId,
        type,
        photo: photoOf(typeId, sex, index),
      };
    }),
);

/** The address of the professional's photo, as the platform sends it. Empty if there is none. */
export const photoAddress = ({ photo }: Professional, origin: string) =>
  photo ? `${origin}/photos/${photo}.png` : '';

export const professionalFor = (typeId: string): Professional =>
  professionals.find(({ type }) => type.id === typeId) ?? (professionals[0] as Professional);

import type { ServiceRecord } from '@/core/api/types';
import { professionalTypesOf } from './professionalTypes';

const doctor = { id: 'MEDICO', habilitado: true, atendimentoImediato: true, atendimentoAgendado: true };

it.each<[string, Record<string, ServiceRecord | null>, string[]]>([
  [
    'a doctor with immediate care and appointments',
    { servicoMedico: doctor },
    ['ATENDIMENTO_IMEDIATO', 'MEDICO'],
  ],
  [
    'a doctor with immediate care only',
    { servicoMedico: { ...doctor, atendimentoAgendado: false } },
    ['ATENDIMENTO_IMEDIATO'],
  ],
  [
    'a doctor with appointments only',
    { servicoMedico: { ...doctor, atendimentoImediato: false } },
    ['MEDICO'],
  ],
  ['a disabled doctor', { servicoMedico: { ...doctor, habilitado: false } }, []],
  [
    'other types, sorted by their codes',
    {
      servicoNutricao: { id: 'NUTRICIONISTA', habilitado: true },
      servicoEnfermagem: { id: 'ENFERMEIRO', habilitado: true },
      servicoDentista: { id: 'DENTISTA', habilitado: false },
      servicoHealthCoach: { id: 'HEALTH_COACH', habilitado: true },
      servicoPsicologia: null,
    },
    ['ENFERMEIRO', 'NUTRICIONISTA'],
  ],
])('returns the types for %s', (_, servicosClinica, ids) => {
  expect(professionalTypesOf({ servicosClinica }).map(({ id }) => id)).toEqual(ids);
});

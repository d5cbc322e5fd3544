import type { ServiceRecord } from '@/core/api/types';
import { professionalTypesOf } from './professionalTypes';

const doctor = { id: 'MEDICO', habilitado: true, atendimentoImediato: true, atendimentoAgendado: true };

it.each<[string, Record<string, ServiceRecord | null>, string[]]>([
  ['a doctor at once or by appointment', { servicoMedico: doctor }, ['ATENDIMENTO_IMEDIATO', 'MEDICO']],
  [
    'a doctor at once only',
    { servicoMedico: { ...doctor, atendimentoAgendado: false } },
    ['ATENDIMENTO_IMEDIATO'],
  ],
  ['a doctor by appointment only', { servicoMedico: { ...doctor, atendimentoImediato: false } }, ['MEDICO']],
  ['a doctor who is switched off', { servicoMedico: { ...doctor, habilitado: false } }, []],
  [
    'others, in the order of their codes',
    {
      servicoNutricao: { id: 'NUTRICIONISTA', habilitado: true },
      servicoEnfermagem: { id: 'ENFERMEIRO', habilitado: true },
      servicoDentista: { id: 'DENTISTA', habilitado: false },
      servicoHealthCoach: { id: 'HEALTH_COACH', habilitado: true },
      servicoPsicologia: null,
    },
    ['ENFERMEIRO', 'NUTRICIONISTA'],
  ],
])('lists %s', (_, servicosClinica, ids) => {
  expect(professionalTypesOf({ servicosClinica }).map(({ id }) => id)).toEqual(ids);
});

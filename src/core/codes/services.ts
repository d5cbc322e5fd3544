import type { ServiceKey } from '../api/types';

/** The order in which the home offers them. */
export const serviceKeys: readonly ServiceKey[] = [
  'servicoMedico',
  'servicoEnfermagem',
  'servicoPsicologia',
  'servicoOrquilo',
  'servicoNutricao',
  'servicoAssistenteSocial',
  'servicoDentista',
  'servicoFisioterapeuta',
  'servicoFonoaudiologo',
  'servicoOrientacaoAcademica',
  'servicoHealthCoach',
];

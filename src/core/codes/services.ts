import type { ServiceKey } from '../api/types';

/** The services in the order of the home screen. */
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

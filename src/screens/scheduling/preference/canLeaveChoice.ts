import type { ClinicData, ServiceKey } from '@/core/api/types';

const services: ServiceKey[] = [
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

/** Whoever sees patients of this type at once also sees those who don't mind who it is. */
export const canLeaveChoice = (clinic: ClinicData | null | undefined, typeId?: string) =>
  services.some((key) => {
    const service = clinic?.[key];
    return service?.id === typeId && service?.atendimentoImediato === true;
  });

import type { ClinicData } from '@/core/api/types';
import { serviceKeys } from '@/core/codes/services';

/** Whoever sees patients of this type at once also sees those who don't mind who it is. */
export const canLeaveChoice = (clinic: ClinicData | null | undefined, typeId?: string) =>
  serviceKeys.some((key) => {
    const service = clinic?.[key];
    return service?.id === typeId && service?.atendimentoImediato === true;
  });

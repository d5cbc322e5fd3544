import type { ServiceRecord } from '@/core/api/types';

/** What the clinic offers for a professional type. A list that names no types holds for all of them. */
export const serviceOf = (
  services: readonly ServiceRecord[],
  professionalTypeId?: string,
): ServiceRecord | undefined =>
  services[0]?.id ? services.find(({ id }) => id === professionalTypeId) : services[0];

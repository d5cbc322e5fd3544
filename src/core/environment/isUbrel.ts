import { environment } from '.';

/** Whether a clinic is one of the insurer's whose patients read words of their own. */
export const isUbrel = (clinicId?: string | number) =>
  [environment.ubrelImmediateClinic, environment.ubrelScheduledClinic].includes(String(clinicId));

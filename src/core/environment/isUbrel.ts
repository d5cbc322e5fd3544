import { environment } from '.';

/** Whether a clinic belongs to the insurer whose patients see other texts. */
export const isUbrel = (clinicId?: string | number) =>
  [environment.ubrelImmediateClinic, environment.ubrelScheduledClinic].includes(String(clinicId));

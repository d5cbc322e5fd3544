import type { PatientDetails } from '@/core/api/types';
import { isEmail } from '@/core/format/isEmail';
import { isMobileNumber } from '@/flows/registration/missingData';

export type Contact = { email: string; phone: string };

/** What she has not touched is sent as it is on file, however it is written. */
export const mistakesIn = ({ email, phone }: Contact, onFile: PatientDetails) => ({
  email: email !== (onFile.email ?? '') && !isEmail(email),
  phone: phone !== (onFile.telefoneCelular ?? '') && !isMobileNumber(phone),
});

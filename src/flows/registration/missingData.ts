import type { PatientDetails } from '@/core/api/types';
import { digitsOf } from '@/core/format/digitsOf';

/** A mobile number with its area code. */
export const isMobileNumber = (phone?: string | null) => digitsOf(phone).length >= 11;

const notTold: (string | undefined)[] = [undefined, '', 'OUTRO', 'NAO_INFORMADO'];

/** What a professional has to know of the patient before they speak, and the clinic has not on file. */
export const missingData = ({ email, dataNascimento, telefoneCelular, sexo }: PatientDetails) => ({
  email: !email,
  birthDate: !dataNascimento,
  phone: !isMobileNumber(telefoneCelular),
  sex: notTold.includes(sexo ?? undefined),
});

export const isRegistrationComplete = (details: PatientDetails) =>
  !Object.values(missingData(details)).includes(true);

import type { PatientDetails } from '@/core/api/types';
import { digitsOf } from '@/core/format/digitsOf';

/** Whether this is a mobile number with its area code. */
export const isMobileNumber = (phone?: string) => digitsOf(phone).length >= 11;

const unknownSexes: (string | undefined)[] = [undefined, '', 'OUTRO', 'NAO_INFORMADO'];

/** Which data is missing from the clinic's record, although a professional needs it before the consultation. */
export const missingData = ({ email, dataNascimento, telefoneCelular, sexo }: PatientDetails) => ({
  email: !email,
  birthDate: !dataNascimento,
  phone: !isMobileNumber(telefoneCelular),
  sex: unknownSexes.includes(sexo),
});

export const isRegistrationComplete = (details: PatientDetails) =>
  !Object.values(missingData(details)).includes(true);

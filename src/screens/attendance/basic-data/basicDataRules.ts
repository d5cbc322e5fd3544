import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import { startOfToday } from 'date-fns/startOfToday';
import type { BasicData } from '@/core/api/patient';
import type { PatientDetails } from '@/core/api/types';
import { isEmail } from '@/core/format/isEmail';
import { digitsOf, isMobileNumber, missingData } from '@/flows/registration/missingData';

/** "dd/MM/yyyy", before today. */
function isBirthDate(text: string) {
  const date = parse(text, 'dd/MM/yyyy', new Date());
  return digitsOf(text).length === 8 && isValid(date) && date < startOfToday();
}

type Fields = Record<'email' | 'birthDate' | 'phone' | 'sex', boolean>;

export const basicDataOf = (details: PatientDetails): BasicData => ({
  email: details.email ?? '',
  dataNascimento: details.dataNascimento ?? '',
  telefoneCelular: details.telefoneCelular ?? '',
  sexo: details.sexo ?? '',
});

/** Only what is missing can be filled in, and an address that could never be sent with the rest. */
export const editableFields = (details: PatientDetails): Fields => ({
  ...missingData(details),
  email: !isEmail(details.email ?? ''),
});

/** What keeps the data from being sent. What is on file and can't be changed here holds. */
export const mistakesIn = (data: BasicData, editable: Fields): Fields => ({
  email: !isEmail(data.email),
  birthDate: editable.birthDate && !isBirthDate(data.dataNascimento),
  phone: editable.phone && !isMobileNumber(data.telefoneCelular),
  sex: !data.sexo || data.sexo === 'NAO_INFORMADO',
});

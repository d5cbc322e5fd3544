import type { BasicData } from '@/core/api/patient';
import type { PatientDetails } from '@/core/api/types';
import { isBirthDate } from '@/core/format/isBirthDate';
import { isEmail } from '@/core/format/isEmail';
import { isMobileNumber, missingData } from '@/flows/registration/missingData';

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

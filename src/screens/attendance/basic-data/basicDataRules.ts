import type { BasicData } from '@/core/api/patient';
import type { PatientDetails } from '@/core/api/types';
import { isBirthDate } from '@/core/format/isBirthDate';
import { isEmail } from '@/core/format/isEmail';
import type { TextKey } from '@/core/i18n';
import { isMobileNumber, missingData } from '@/flows/registration/missingData';

type Fields = Record<keyof BasicData, boolean>;

export const basicDataOf = (details: PatientDetails): BasicData => ({
  email: details.email ?? '',
  dataNascimento: details.dataNascimento ?? '',
  telefoneCelular: details.telefoneCelular ?? '',
  sexo: details.sexo ?? '',
});

/** Only what is missing can be filled in, and an address that could never be sent with the rest. */
export function editableFields(details: PatientDetails): Fields {
  const { birthDate, phone, sex } = missingData(details);
  return {
    email: !isEmail(details.email ?? ''),
    dataNascimento: birthDate,
    telefoneCelular: phone,
    sexo: sex,
  };
}

const texts = 'home:saveBasicInformations';

/** What keeps the data from being sent. What is on file and can't be changed here holds. */
export function mistakeIn(field: keyof BasicData, data: BasicData, editable: Fields): TextKey | undefined {
  const text = data[field];
  switch (field) {
    case 'email':
      return isEmail(text) ? undefined : `${texts}.invalidEmail`;
    case 'dataNascimento':
      return editable[field] && !isBirthDate(text) ? `${texts}.invalidBirthDate` : undefined;
    case 'telefoneCelular':
      return editable[field] && !isMobileNumber(text) ? `${texts}.invalidPhone` : undefined;
    case 'sexo':
      return !text || text === 'NAO_INFORMADO' ? `${texts}.selectOption` : undefined;
  }
}

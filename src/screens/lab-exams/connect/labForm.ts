import type { LabConnectRequest } from '@/core/api/labs';
import type { PartnerLab, PatientDetails } from '@/core/api/types';
import { cpfValid } from '@/core/format/cpfValid';
import { digitsOf } from '@/core/format/digitsOf';
import { isBirthDate } from '@/core/format/isBirthDate';
import { t } from '@/core/i18n';

export type LabForm = { labs: PartnerLab[]; password: string; cpf: string; birthday: string };

/**
 * The CPF on file without its first digits: its end is enough for the patient to recognise it. Undefined if there
 * is none on file.
 */
export const hiddenCpf = ({ cpf, cpfFmt = cpf }: PatientDetails) =>
  cpf ? `XXX.XXX${cpfFmt?.slice(7) ?? ''}` : undefined;

/** The laboratories also accept eleven equal digits, except zeros. */
const isCpf = (text: string) => {
  const digits = digitsOf(text);
  return digits.length === 11 && !/^0+$/.test(digits) && (/^(\d)\1+$/.test(digits) || cpfValid(digits));
};

const oldestAge = 150;

const isBirthday = (text: string) =>
  isBirthDate(text, { orToday: true }) && new Date().getFullYear() - Number(text.slice(6)) < oldestAge;

/** The error message of a field, or undefined. An empty field has none: it only disables the button. */
export function mistakeIn(field: 'password' | 'cpf' | 'birthday', form: Omit<LabForm, 'labs'>) {
  const text = form[field];
  if (field === 'cpf' && text && !isCpf(text)) return t('controls:cpfInvalid');
  if (field === 'birthday' && text && !isBirthday(text)) return t('auth:newSignup.birthday.invalidBirthDate');
}

export const isComplete = ({ labs, password, cpf, birthday }: LabForm, record: PatientDetails) =>
  labs.length > 0 && password !== '' && (Boolean(record.cpf) || isCpf(cpf)) && isBirthday(birthday);

/** The data to send. What the patient has not typed is sent exactly as it is on file. */
export const requestOf = (form: LabForm, record: PatientDetails): LabConnectRequest => ({
  idpaciente: record.id ?? '',
  dataNascimento:
    form.birthday === record.dataNascimentoFmt ? (record.dataNascimento ?? form.birthday) : form.birthday,
  passwd: form.password,
  labList: form.labs.map(({ code }) => code),
  cpf: record.cpf || form.cpf,
});

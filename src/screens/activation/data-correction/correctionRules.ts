import type { ActivationClinic, ActivationUserData } from '@/core/api/types';
import { cpfValid } from '@/core/format/cpfValid';
import { digitsOf } from '@/core/format/digitsOf';
import { isEmail } from '@/core/format/isEmail';
import { isFullName } from '@/core/format/isFullName';
import type { Dependent } from '../shell/activation';

/** The fields of the form that can be typed. */
export type Typed = { motherName: string; cpf: string; phone: string; email: string; cns: string };

export type Correction = Typed & { isMotherUnknown: boolean };

/** The person whose record is corrected, with everything that the rules depend on. */
export type Subject = {
  clinic: ActivationClinic;
  holder: ActivationUserData;
  dependent?: Dependent;
  /** The dependant, or the holder if there is no dependant. */
  person: ActivationUserData;
};

/** "open": required but still empty, which is not an error yet. */
type Validity = 'valid' | 'invalid' | 'open';

const phoneLength = '(99) 99999-9999'.length;

export const isHoldersCpf = (cpf: string | null | undefined, { holder }: Subject) =>
  digitsOf(cpf) === digitsOf(holder.cpf);

/** Whether the record of a dependant holds the CPF of the account holder. */
function hasHoldersCpf(subject: Subject): boolean {
  const { person, dependent } = subject;
  if (!dependent) return false;
  return dependent.cpfDependenteIgualTitular || (Boolean(person.cpf) && isHoldersCpf(person.cpf, subject));
}

/** The CPF on file. Empty if it is the account holder's: a dependant with an own account needs another one. */
export const ownCpf = (subject: Subject): string =>
  hasHoldersCpf(subject) ? '' : (subject.person.cpf ?? '');

/** The texts of the form when it opens. Only the CPF is filled in. Contacts always have to be typed again. */
export const initialForm = (subject: Subject): Typed => ({
  motherName: '',
  cpf: ownCpf(subject) || (subject.dependent?.typedCpf ?? ''),
  phone: '',
  email: '',
  cns: '',
});

const whenEmpty = (isNeeded: boolean): Validity => (isNeeded ? 'open' : 'valid');
const whenTyped = (isRight: boolean): Validity => (isRight ? 'valid' : 'invalid');

export function validityOf(form: Typed, subject: Subject): Record<keyof Typed, Validity> {
  const { clinic, dependent } = subject;
  const email = form.email.trim();
  return {
    motherName: form.motherName ? whenTyped(isFullName(form.motherName)) : whenEmpty(Boolean(dependent)),
    // A CPF on file can't be changed here, so it never blocks the form.
    cpf: form.cpf
      ? whenTyped(ownCpf(subject) !== '' || cpfValid(form.cpf))
      : whenEmpty(hasHoldersCpf(subject)),
    phone: form.phone
      ? whenTyped(form.phone.length === phoneLength)
      : whenEmpty(Boolean(clinic.flagPermiteSms)),
    email: email ? whenTyped(isEmail(email)) : whenEmpty(Boolean(clinic.flagPermiteEmail)),
    cns: 'valid',
  };
}

/** The fields that block the form. An incomplete mother's name shows an error, but does not block it. */
export function unfinishedFields(form: Correction, subject: Subject): (keyof Typed)[] {
  const { motherName, ...others } = validityOf(form, subject);
  const lacksMother = !form.isMotherUnknown && motherName === 'open';
  const fields = Object.keys(others) as (keyof typeof others)[];
  return [
    ...(lacksMother ? ['motherName' as const] : []),
    ...fields.filter((field) => others[field] !== 'valid'),
  ];
}

/**
 * The record after the correction. An empty field keeps the value on file, but a dependant never keeps the holder's
 * e-mail address.
 */
export function correctedRecord(form: Correction, { person, dependent }: Subject) {
  const email = dependent?.emailDependenteIgualTitular ? '' : person.email;
  return {
    flagMaeDesconhecida: form.isMotherUnknown,
    nomeMae: form.isMotherUnknown ? null : form.motherName || (person.nomeMae ?? ''),
    celular: form.phone || (person.celular ?? ''),
    email: form.email.trim() || (email ?? ''),
    cns: form.cns || (person.cns ?? ''),
  };
}

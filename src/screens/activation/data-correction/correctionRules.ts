import type { ActivationClinic, ActivationUserData } from '@/core/api/types';
import { cpfValid } from '@/core/format/cpfValid';
import { digitsOf } from '@/core/format/digitsOf';
import { isEmail } from '@/core/format/isEmail';
import { isFullName } from '@/core/format/isFullName';
import type { Dependent } from '../shell/activation';

/** What she types; the rest is on file. */
export type Typed = { motherName: string; cpf: string; phone: string; email: string; cns: string };

export type Correction = Typed & { isMotherUnknown: boolean };

/** Whose record it is, and what the clinic wants to know. */
export type Subject = {
  clinic: ActivationClinic;
  holder: ActivationUserData;
  dependent?: Dependent;
  /** The one of the two whom the form is about. */
  person: ActivationUserData;
};

/** "open": still to be filled in, which is no mistake yet. */
type Validity = 'valid' | 'invalid' | 'open';

const wholePhone = '(99) 99999-9999'.length;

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

/** Contacts are typed anew. */
export const startOf = (subject: Subject): Typed => ({
  motherName: '',
  cpf: ownCpf(subject) || (subject.dependent?.typedCpf ?? ''),
  phone: '',
  email: '',
  cns: '',
});

const whenEmpty = (isNeeded: boolean): Validity => (isNeeded ? 'open' : 'valid');
const judged = (isRight: boolean): Validity => (isRight ? 'valid' : 'invalid');

export function validityOf(form: Typed, subject: Subject): Record<keyof Typed, Validity> {
  const { clinic, dependent } = subject;
  const email = form.email.trim();
  return {
    motherName: form.motherName ? judged(isFullName(form.motherName)) : whenEmpty(Boolean(dependent)),
    // A CPF on file can't be changed here, so it never blocks the form.
    cpf: form.cpf ? judged(ownCpf(subject) !== '' || cpfValid(form.cpf)) : whenEmpty(hasHoldersCpf(subject)),
    phone: form.phone ? judged(form.phone.length === wholePhone) : whenEmpty(Boolean(clinic.flagPermiteSms)),
    email: email ? judged(isEmail(email)) : whenEmpty(Boolean(clinic.flagPermiteEmail)),
    cns: 'valid',
  };
}

/** The fields that hold her up. Of the mother's name it counts only that it is there. */
export function unfinishedIn(form: Correction, subject: Subject): (keyof Typed)[] {
  const { motherName, ...others } = validityOf(form, subject);
  const lacksMother = !form.isMotherUnknown && motherName === 'open';
  const fields = Object.keys(others) as (keyof typeof others)[];
  return [
    ...(lacksMother ? ['motherName' as const] : []),
    ...fields.filter((field) => others[field] !== 'valid'),
  ];
}

/** The record as it is from now on. A field that may stay empty, and does, leaves what is on file. */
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

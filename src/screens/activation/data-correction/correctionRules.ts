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

/** Empty also where a dependant is on file with the holder's: then his own is asked for. */
export function ownCpf(subject: Subject): string {
  const { person, dependent } = subject;
  const isShared = dependent && (dependent.cpfDependenteIgualTitular || isHoldersCpf(person.cpf, subject));
  return isShared ? '' : (person.cpf ?? '');
}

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
  // What is on file she can't change, so it never holds her up.
  const isCpfJudged = !dependent && !ownCpf(subject) && form.cpf !== '';
  return {
    motherName: form.motherName ? judged(isFullName(form.motherName)) : whenEmpty(Boolean(dependent)),
    cpf: judged(!isCpfJudged || cpfValid(form.cpf)),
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

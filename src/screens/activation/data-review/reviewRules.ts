import type { ActivationClinic, ActivationUserData } from '@/core/api/types';
import type { TextKey } from '@/core/i18n';

const section = 'auth:accountActivation.dataConfirmation';

type Fact = { name: TextKey; value: string };

/** What is on file of a person, as far as it is. */
export function factsOf(person: ActivationUserData): Fact[] {
  const mother = person.flagMaeDesconhecida ? null : person.nomeMae;
  const facts = [
    { name: `${section}.name`, value: person.nome },
    { name: `${section}.motherName`, value: mother },
    { name: `${section}.telephone`, value: person.celular },
    { name: `${section}.email`, value: person.email },
    { name: `${section}.birthDate`, value: person.dataNascimento },
    { name: `${section}.cns`, value: person.cns },
  ] as const;
  return facts.flatMap(({ name, value }) => (value ? [{ name, value }] : []));
}

/** A clinic that sends no codes takes no corrections either. One that does not say so still does. */
export function adviceOf(
  { flagPermiteSms, flagPermiteEmail }: ActivationClinic,
  isDependent: boolean,
): TextKey {
  if (flagPermiteSms === false && flagPermiteEmail === false) return `${section}.ifDataWrong`;
  return `${section}.${isDependent ? 'confirmTheData' : 'keepTheDataUpdated'}`;
}

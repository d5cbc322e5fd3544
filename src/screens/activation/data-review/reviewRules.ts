import type { ActivationClinic, ActivationUserData } from '@/core/api/types';
import type { TextKey } from '@/core/i18n';

const section = 'auth:accountActivation.dataConfirmation';

type Fact = { name: TextKey; value: string };

/** The data that the clinic has on file about a person. Leaves out what is missing. */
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

/**
 * The text below the heading. A clinic that has switched off all codes accepts no corrections either. Missing flags
 * do not count as switched off.
 */
export function adviceOf(
  { flagPermiteSms, flagPermiteEmail }: ActivationClinic,
  isDependent: boolean,
): TextKey {
  if (flagPermiteSms === false && flagPermiteEmail === false) return `${section}.ifDataWrong`;
  return `${section}.${isDependent ? 'confirmTheData' : 'keepTheDataUpdated'}`;
}

import { capitalizeWords } from '@/core/format/capitalizeWords';
import type { RootState } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectSignedInUser } from '@/store/slices/user';
import { selectUserDetails } from '@/store/slices/userDetails';

/** What the app calls the patient: the first name, the social one where there is one. */
export function selectGreetingName(state: RootState): string {
  const { nome, paciente } = selectChosenProfile(state);
  // The profile is there before the details are: nobody is greeted by the other name first.
  const name =
    selectUserDetails(state).nomeSocial || paciente?.nomeSocial || nome || selectSignedInUser(state).nome;
  return capitalizeWords(name?.trim().split(/\s/)[0] ?? '');
}

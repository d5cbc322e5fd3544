import { capitalizeWords } from '@/core/format/capitalizeWords';
import type { RootState } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectSignedInUser } from '@/store/slices/user';
import { selectUserDetails } from '@/store/slices/userDetails';

/** The profile is there before the details are: nobody is called by the other name first. */
export const selectSocialName = (state: RootState): string | undefined =>
  selectUserDetails(state).nomeSocial || selectChosenProfile(state).paciente?.nomeSocial;

/** What the app calls the patient: the first name, the social one where there is one. */
export function selectGreetingName(state: RootState): string {
  const name = selectSocialName(state) || selectChosenProfile(state).nome || selectSignedInUser(state).nome;
  return capitalizeWords(name?.trim().split(/\s/)[0] ?? '');
}

import { capitalizeWords } from '@/core/format/capitalizeWords';
import type { RootState } from './rootReducer';
import { selectChosenProfile } from './slices/chosenClinic';
import { selectSignedInUser } from './slices/user';
import { selectUserDetails } from './slices/userDetails';

/** The profile arrives before the details and has the social name too, so the other name is never shown first. */
export const selectSocialName = (state: RootState): string | undefined =>
  selectUserDetails(state).nomeSocial || selectChosenProfile(state).paciente?.nomeSocial;

/** What the app calls the patient: the first name, the social one where there is one. */
export function selectGreetingName(state: RootState): string {
  const name = selectSocialName(state) || selectChosenProfile(state).nome || selectSignedInUser(state).nome;
  return capitalizeWords(
    // Some records hold a number where a name belongs.
    String(name ?? '')
      .trim()
      .split(/\s/)[0] ?? '',
  );
}

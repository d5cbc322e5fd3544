import { decided } from '@/core/api/answer';
import { type AttendanceRating, postRating } from '@/core/api/rating';
import { t } from '@/core/i18n';
import { navigationRef } from '@/core/navigation';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { store } from '@/store';
import { selectIsSessionOver } from '@/store/slices/auth';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

/** Attendances whose rating has arrived or is on its way: the platform keeps one for each. */
const given = new Set<string>();

/** Sends a rating while the patient has already moved on. Only a failure speaks up, and can be mended. */
export async function saveRating(rating: AttendanceRating): Promise<void> {
  const attendance = String(rating.idAtendimento);
  if (given.has(attendance)) return;
  given.add(attendance);
  const patientId = selectPatientId(store.getState());
  const answer = decided(await postRating(rating, selectClinicToken(store.getState())));
  if (answer.kind === 'accepted') return;

  given.delete(attendance);
  // Where the session has ended, nobody is in use by now.
  const present = selectPatientId(store.getState());
  if (present !== undefined && present !== patientId) return;
  const title = t('others:util.helpers.ops');
  if (answer.kind === 'refused') {
    showOutsideCall({ title, message: answer.msg || t('others:util.helpers.error') });
  } else {
    showOutsideCall({
      title,
      message: t('others:util.helpers.error'),
      buttons: [
        { text: t('screens:rateUs.notNow'), style: 'cancel' },
        {
          text: t('auth:newSignup.signupFailure.tryAgain'),
          onPress: () => onceBack(patientId, () => void saveRating(rating)),
        },
      ],
    });
  }
  // She is thanked for what has not arrived. Anywhere else she may be busy with something new.
  if (navigationRef.getCurrentRoute()?.name === 'RateFinished') {
    navigationRef.navigate('Home', { screen: 'BottomTabs' });
  }
}

/** At once while the patient has a session, or after she has signed in again. Never in somebody else's name. */
function onceBack(patientId: number | undefined, act: () => void) {
  let stop = () => {};
  function look() {
    const state = store.getState();
    const present = selectPatientId(state);
    if (present === undefined || selectIsSessionOver(state)) return;
    stop();
    if (present === patientId) act();
  }
  stop = store.subscribe(look);
  look();
}

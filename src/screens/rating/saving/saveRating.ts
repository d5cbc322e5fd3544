import { decided } from '@/core/api/answer';
import { type AttendanceRating, postRating } from '@/core/api/rating';
import { t } from '@/core/i18n';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

/** Attendances whose rating has arrived or is on its way: the platform keeps one for each. */
const given = new Set<string>();

/** Sends a rating while the patient has already moved on. Only a failure speaks up, and can be mended. */
export async function saveRating(rating: AttendanceRating): Promise<void> {
  const attendance = String(rating.idAtendimento);
  if (given.has(attendance)) return;
  given.add(attendance);
  const patientId = selectPatientId(store.getState());
  const isSamePatient = () => selectPatientId(store.getState()) === patientId;
  const answer = decided(await postRating(rating, selectClinicToken(store.getState())));
  if (answer.kind === 'accepted') return;

  given.delete(attendance);
  if (!isSamePatient()) return;
  const title = t('others:util.helpers.ops');
  if (answer.kind === 'unanswered') {
    showAlert({
      title,
      message: t('others:util.helpers.error'),
      buttons: [
        { text: t('screens:rateUs.notNow'), style: 'cancel' },
        {
          text: t('auth:newSignup.signupFailure.tryAgain'),
          // A call for somebody else in the family may have come while this was open.
          onPress: () => void (isSamePatient() && saveRating(rating)),
        },
      ],
    });
  } else {
    showAlert({ title, message: answer.msg || t('others:util.helpers.error') });
  }
  // She is thanked for what has not arrived. Anywhere else she may be busy with something new.
  if (navigationRef.getCurrentRoute()?.name === 'RateFinished') {
    navigationRef.navigate('Home', { screen: 'BottomTabs' });
  }
}

import { decided } from '@/core/api/answer';
import { type AttendanceRating, postRating } from '@/core/api/rating';
import { t } from '@/core/i18n';
import { navigationRef } from '@/core/navigation';
import { showOutsideCall } from '@/flows/loading/showOutsideCall';
import { store } from '@/store';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';

/** Attendances whose rating has arrived or is on its way: the platform keeps one for each. */
const given = new Set<string>();

/** Sends a rating while the patient has already moved on. Only a failure is told; after one, the patient may rate anew. */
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
  showOutsideCall({
    title: t('others:util.helpers.ops'),
    message: (answer.kind === 'refused' && answer.msg) || t('others:util.helpers.error'),
  });
  // She is thanked for what has not arrived. Anywhere else she may be busy with something new.
  if (navigationRef.getCurrentRoute()?.name === 'RateFinished') {
    navigationRef.navigate('Home', { screen: 'BottomTabs' });
  }
}

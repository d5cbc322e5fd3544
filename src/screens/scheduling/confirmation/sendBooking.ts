import { decided } from '@/core/api/answer';
import { rescheduleAppointment } from '@/core/api/booking';
import { t } from '@/core/i18n';
import { paymentWithoutPreference, paymentWithPreference } from '@/flows/booking/bookAppointment';
import { bookingRequest, chosenMoment } from '@/flows/booking/bookingRequest';
import { isBooked, orBooked } from '@/flows/booking/isBooked';
import { forPatient } from '@/flows/loading/forPatient';
import { type RootState, store } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectScheduled } from '@/store/slices/scheduled';

type Outcome = { isDone: true } | { isDone: false; reason: string };

/** What one tap asks for; `token` names the appointment that is moved. */
const wishOf = (state: RootState) => ({
  patientId: selectPatientId(state),
  token: selectScheduled(state).rescheduleAppointmentToken,
  moment: chosenMoment(state),
  professionalId: selectScheduled(state).professionalData.id,
  professionalTypeId: selectScheduled(state).attendanceData.professionalTypeId,
});
type Wish = ReturnType<typeof wishOf>;

/**
 * What was sent and never answered. It outlives the screen: she may go back for another card or another time, and
 * come again.
 */
let unanswered: Wish | undefined;

/** Books the appointment that the patient has put together, or moves the one that it replaces. */
export async function sendBooking(): Promise<Outcome> {
  const wish = wishOf(store.getState());
  return (await lookForEarlier(wish)) ?? (wish.token ? move(wish) : book(wish));
}

/** The answer to an earlier try was lost, and that appointment may stand there already. */
async function lookForEarlier(wish: Wish): Promise<Outcome | undefined> {
  const earlier = unanswered;
  if (!earlier || earlier.patientId !== wish.patientId || earlier.token !== wish.token) return undefined;
  const isSame =
    earlier.moment === wish.moment &&
    earlier.professionalId === wish.professionalId &&
    earlier.professionalTypeId === wish.professionalTypeId;
  // One appointment can be moved as often as she likes.
  if (!isSame && wish.token) return undefined;
  const isThere = await forPatient((session) => isBooked(earlier, session));
  if (typeof isThere !== 'boolean') return { isDone: false, reason: t('auth:login.connectionProblem') };
  unanswered = undefined;
  if (!isThere) return undefined;
  if (isSame) return { isDone: true };
  // She believes that it failed, and would have two appointments, and pay for both.
  const [day, hour] = earlier.moment.split(' ');
  return { isDone: false, reason: t('controls:bookedBefore', { day, hour }) };
}

async function move(wish: Wish): Promise<Outcome> {
  const { token, moment: data } = wish;
  const answer = await forPatient(async (session) =>
    orBooked(decided(await rescheduleAppointment({ data, token }, session)), wish, session),
  );
  unanswered = answer.kind === 'unanswered' ? wish : undefined;
  if (answer.kind === 'accepted') return { isDone: true };
  return { isDone: false, reason: t('components:scheduleComponent.attendanceError') };
}

async function book(wish: Wish): Promise<Outcome> {
  const request = bookingRequest(store.getState());
  const { hasPreference } = selectScheduled(store.getState()).attendanceData;
  const result = await (hasPreference ? paymentWithPreference : paymentWithoutPreference)(request);
  unanswered = result.status || result.isDecided ? undefined : wish;
  logCustomEvent(`Pac_Confirmar_CliqueConfirmar_${result.status ? 'ok' : 'erro'}`);
  if (result.status) return { isDone: true };
  return { isDone: false, reason: result.msg || t('components:scheduleComponent.attendanceError') };
}

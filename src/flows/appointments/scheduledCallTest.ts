import { watchTaps } from 'kairu-app-components/shared';
import { readProfessional } from '@/core/api/professionals';
import type { Appointment } from '@/core/api/types';
import { nameOfType } from '@/core/codes/specialistTexts';
import { forPatient } from '@/flows/loading/forPatient';
import { tellFailure } from '@/flows/loading/tellFailure';
import { store } from '@/store';
import {
  storeAttendanceDataReschedule,
  storeProfessionalDetailsReschedule,
  storeRescheduleAppointmentTokenRescheduled,
} from '@/store/slices/rescheduledCallTest';
import { rescheduleTokenOf } from './reschedule';

/**
 * Prepares the call test for an appointment. The result of the test may offer to move the appointment. Resolves to
 * false if the patient has gone on to something else, or if something failed, after showing the reason.
 */
export async function prepareCallTestFor(
  appointment: Appointment,
  navigation: { isFocused(): boolean },
): Promise<boolean> {
  const { idProfissional, tipoProfissional } = appointment;
  const hasGoneOn = watchTaps();
  // Some bookings have no professional yet.
  const answer = idProfissional
    ? await forPatient((token) => readProfessional(idProfissional, token))
    : undefined;
  // The patient may be about to enter a queue by now. The call test that belongs to the queue must lead into it.
  if (hasGoneOn() || !navigation.isFocused()) return false;
  if (answer?.kind === 'overtaken' || answer?.kind === 'unanswered') {
    tellFailure(answer);
    return false;
  }
  const details = answer && 'object' in answer ? answer.object : undefined;
  store.dispatch(storeProfessionalDetailsReschedule(details ?? {}));
  store.dispatch(
    storeAttendanceDataReschedule({
      professionalTypeId: tipoProfissional?.id,
      professionalId: idProfissional,
      professionalTypeLabel: nameOfType(tipoProfissional?.id, tipoProfissional?.descricao),
      hasPreference: Boolean(idProfissional),
      isFromScheduledAppointment: true,
    }),
  );
  store.dispatch(storeRescheduleAppointmentTokenRescheduled(rescheduleTokenOf(appointment)));
  return true;
}

import { readProfessional } from '@/core/api/professionals';
import type { Appointment } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import {
  storeAttendanceDataReschedule,
  storeProfessionalDetailsReschedule,
  storeRescheduleAppointmentTokenRescheduled,
} from '@/store/slices/rescheduledCallTest';
import { rescheduleTokenOf } from './reschedule';

/** Prepares the call test for an appointment: its result may offer to move it. False: the patient has been told why not. */
export async function prepareCallTestFor(appointment: Appointment): Promise<boolean> {
  const { idProfissional, tipoProfissional } = appointment;
  const answer = await forPatient((token) => readProfessional(idProfissional ?? '', token));
  if (answer.kind === 'overtaken') return false;
  if (answer.kind === 'unanswered') {
    showAlert({ title: t('auth:login.connectionProblem') });
    return false;
  }
  store.dispatch(storeProfessionalDetailsReschedule(('object' in answer && answer.object) || {}));
  store.dispatch(
    storeAttendanceDataReschedule({
      professionalTypeId: tipoProfissional?.id,
      professionalId: idProfissional,
      professionalTypeLabel: tipoProfissional?.descricao,
      hasPreference: Boolean(idProfissional),
      isFromScheduledAppointment: true,
    }),
  );
  store.dispatch(storeRescheduleAppointmentTokenRescheduled(rescheduleTokenOf(appointment)));
  return true;
}

import { confirmPresence, readAppointment } from '@/core/api/appointments';
import type { Id } from '@/core/api/types';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';

/** Tells the platform that the patient will be there. False: she has been told why not. */
export async function confirmAppointment(id: Id): Promise<boolean> {
  const answer = await forPatient((token) => confirmPresence(id, token));
  if (answer.kind === 'accepted') return true;
  if (answer.kind === 'overtaken') return false;
  const reason = answer.kind === 'refused' ? answer.msg : undefined;
  showAlert({ title: reason || t('auth:login.connectionProblem') });
  return false;
}

/** Whether the confirmation stands in the platform's record by now. */
export async function isConfirmed(id: Id): Promise<boolean> {
  const answer = await forPatient((token) => readAppointment({ idAtendimento: id }, token));
  if (answer.kind === 'unanswered') showAlert({ title: t('auth:login.connectionProblem') });
  return answer.kind === 'accepted' && answer.object?.flagConsultaConfirmada === true;
}

import { readConciergePhone } from '@/core/api/support';
import { digitsOf } from '@/core/format/digitsOf';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { openConversation } from './openMessenger';

/**
 * The messenger, with the person who looks after the patient. False: she has been told that it did not work.
 * `isWanted` is asked when the number has come: by then she may be elsewhere.
 */
export async function openConcierge(isWanted: () => boolean): Promise<boolean> {
  const answer = await forPatient(readConciergePhone);
  if (answer.kind === 'overtaken' || !isWanted()) return true;
  const digits = answer.kind === 'accepted' ? digitsOf(String(answer.object ?? '')) : '';
  if (!digits) {
    const reason = 'msg' in answer ? answer.msg : undefined;
    showAlert({
      title: t('components:apsFloatingButton.erro'),
      message: reason || (answer.kind === 'unanswered' ? t('auth:login.connectionProblem') : undefined),
    });
    return false;
  }
  await openConversation(digits);
  return true;
}

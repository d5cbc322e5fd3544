import { reasonOf } from '@/core/api/reasonOf';
import { readConciergePhone } from '@/core/api/support';
import { digitsOf } from '@/core/format/digitsOf';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { openConversation } from './openMessenger';

/**
 * The messenger, with the person who looks after the patient. False: her number could not be had, which the patient
 * has been told. `isWanted` is asked when the number has come: by then she may be elsewhere.
 */
export async function openConcierge(isWanted: () => boolean): Promise<boolean> {
  const answer = await forPatient(readConciergePhone);
  if (answer.kind === 'overtaken' || !isWanted()) return true;
  const digits = answer.kind === 'accepted' ? digitsOf(String(answer.object ?? '')) : '';
  if (!digits) {
    showAlert({
      title: t('components:apsFloatingButton.erro'),
      message: reasonOf(answer, answer.kind === 'accepted' ? 'controls:noConcierge' : undefined),
    });
    return false;
  }
  await talkTo(digits);
  return true;
}

/** Browsers open nothing when the number comes long after the tap: the one on the message opens it then. */
async function talkTo(digits: string) {
  if (await openConversation(digits)) return;
  showAlert({
    title: t('controls:conversationNotOpened'),
    buttons: [
      { text: t('controls:close'), style: 'cancel' },
      { text: t('auth:newSignup.signupFailure.tryAgain'), onPress: () => talkTo(digits) },
    ],
  });
}

import { reasonOf } from '@/core/api/reasonOf';
import { readConciergePhone } from '@/core/api/support';
import { digitsOf } from '@/core/format/digitsOf';
import { t } from '@/core/i18n';
import { forPatient } from '@/flows/loading/forPatient';
import { showAlert } from '@/platform/alert';
import { openConversation } from './openMessenger';

/**
 * Opens a conversation with the person who looks after the patient, in the messenger. Resolves to false if there is
 * no phone number, after telling the patient so. `isWanted` is called when the number has come, because the patient
 * may have left the screen by then.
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
  await openOrOfferRetry(digits);
  return true;
}

/**
 * Opens the conversation. Browsers refuse that if the number comes long after the tap. The button of the message then
 * opens it, because it is a new tap.
 */
async function openOrOfferRetry(digits: string) {
  if (await openConversation(digits)) return;
  showAlert({
    title: t('controls:conversationNotOpened'),
    buttons: [
      { text: t('controls:close'), style: 'cancel' },
      { text: t('controls:tryAgain'), onPress: () => openOrOfferRetry(digits) },
    ],
  });
}

import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { acceptActivationTerms, activateDependent, listWaitingClinics } from '@/core/api/activation';
import { reasonOf } from '@/core/api/reasonOf';
import { resetToActivation, useScreen } from '@/core/navigation';
import { delay } from '@/core/time/delay';
import { changeActivation, setWaitingClinics, useActivation } from '../shell/activation';
import { readingTime } from '../shell/readingTime';
import { useBanner } from '../shell/useBanner';

const section = 'auth:accountActivation.termsConfirmation';

/** Accepts the clinic's terms, then checks whether an account waits for its activation at another clinic, too. */
export function useTermsConfirmation() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'TermsConfirmation'>();
  const { clinic, holder, dependents, hasAcceptedTerms } = useActivation();
  const messages = useBanner();
  const [isAccepting, setIsAccepting] = useState(false);

  async function accept() {
    setIsAccepting(true);
    // A patient who has accepted the terms and then gone back does not have to accept them again.
    if (hasAcceptedTerms || (await acceptTerms())) await openNext();
    setIsAccepting(false);
  }

  async function acceptTerms(): Promise<boolean> {
    const answer = await acceptActivationTerms(holder.token, clinic.id);
    if (answer.kind !== 'accepted') {
      messages.showFailure(reasonOf(answer, `${section}.notPossibleFinish`));
      return false;
    }
    changeActivation(holder, { hasAcceptedTerms: true });
    // Activates the remaining dependants without waiting for the answers. For a dependant with `shouldRepeat`, a
    // refusal does no harm, because they are already active.
    const sent = dependents.filter(({ isDone, shouldRepeat }) => !isDone || shouldRepeat);
    for (const { token } of sent) activateDependent(token);
    return true;
  }

  async function openNext() {
    const answer = await listWaitingClinics(holder.cpf ?? '');
    const waiting = answer.kind === 'accepted' && Array.isArray(answer.object) ? answer.object : [];
    if (waiting.length > 0) {
      messages.showSuccess(t(`${section}.activeUserWait`));
      await delay(readingTime);
    }
    if (!navigation.isFocused()) return;
    setWaitingClinics(waiting);
    resetToActivation(waiting.length > 0 ? 'SelectClinic' : 'ActivationSuccess');
  }

  return { clinic, messages, isAccepting, accept };
}

import { useRef, useState } from 'react';
import type { RecaptchaHandle } from '@/components/recaptcha/Recaptcha';
import { addCard, type CardFormData, listCardsOf } from '@/core/api/cards';
import { reasonOf } from '@/core/api/reasonOf';
import type { SavedCard } from '@/core/api/types';
import { t } from '@/core/i18n';
import { isConnected } from '@/platform/connectivity';
import { forPatient } from '../loading/forPatient';
import { lastDigits } from './cardRules';

type Options = {
  /** The form's card; undefined while something in it is wrong, which the form then shows. */
  readCard: () => CardFormData | undefined;
  /** Her cards as they were before. */
  known?: SavedCard[];
  /** What may be kept of the new card. */
  onSaved: (card: SavedCard) => void;
  onFailed: (reason: string) => void;
};

/** Takes a new credit card to the platform, past the reCAPTCHA check that it demands. */
export function useCardSaving({ readCard, known = [], onSaved, onFailed }: Options) {
  const recaptcha = useRef<RecaptchaHandle>(null);
  const [step, setStep] = useState<'form' | 'connecting' | 'challenge' | 'sending'>('form');
  const [isUnknown, setIsUnknown] = useState(false);

  function stop(reason: string) {
    setStep('form');
    onFailed(reason);
  }

  async function save() {
    if (step !== 'form' || !readCard()) return;
    setStep('connecting');
    // Without a connection the check gives no answer, and its page would be shown empty.
    if (await isConnected()) setStep('challenge');
    else stop(t('auth:login.connectionProblem'));
  }

  async function send(captcha: string) {
    const card = readCard();
    if (!card) return setStep('form');
    setStep('sending');
    const finalCartao = lastDigits(card.cardNumber);
    // The answer to the first try was lost: a card that has arrived would stand there twice.
    if (isUnknown) {
      const list = await forPatient((token) => listCardsOf('CREDIT', token));
      if (!Array.isArray(list)) return stop(t('auth:login.connectionProblem'));
      const isNew = ({ id }: SavedCard) => !known.some((other) => other.id === id);
      const arrived = list.find((other) => other.finalCartao === finalCartao && isNew(other));
      if (arrived) {
        setStep('form');
        return onSaved(arrived);
      }
    }
    const answer = await forPatient((token) => addCard({ card, kind: 'CREDIT', captcha }, token));
    if (answer.kind === 'overtaken') return setStep('form');
    if (answer.kind === 'accepted' && answer.object?.idCartao !== undefined) {
      const { idCartao, urlBandeira } = answer.object;
      setStep('form');
      return onSaved({ id: idCartao, urlBandeira, finalCartao, flagDefault: card.defaultCard });
    }
    setIsUnknown(answer.kind === 'unanswered' || answer.kind === 'accepted');
    stop(reasonOf(answer));
  }

  function handleMessage(message: string) {
    if (message.includes('Timeout')) return recaptcha.current?.show();
    if (message === 'cancel') return setStep('form');
    if (message === '' || message === 'expired' || message === 'error') {
      return stop(t('auth:forgotPassword.error'));
    }
    send(message);
  }

  return {
    step,
    save,
    /** For the `Recaptcha` that the screen draws during the challenge. */
    recaptcha: { ref: recaptcha, onMessage: handleMessage, onCancel: () => setStep('form') },
  };
}

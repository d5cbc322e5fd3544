import { useRef, useState } from 'react';
import type { RecaptchaHandle } from '@/components/recaptcha/types';
import { type TextKey, t } from '@/core/i18n';
import { useNewestRun } from '@/flows/loading/newestRun';
import { isConnected } from '@/platform/connectivity';

type Options = {
  /** What the platform wants to see. It serves for one request. */
  onPassed: (captcha: string) => void;
  /** In words for the patient. */
  onFailed: (reason: string) => void;
  onCancelled?: () => void;
  /** What she reads after a check that failed. */
  failure?: TextKey;
};

/** The way past the check against robots. The screen draws it as `RobotCheck`. */
export function useRobotCheck({ onPassed, onFailed, onCancelled, failure }: Options) {
  const recaptcha = useRef<RecaptchaHandle>(null);
  const [step, setStep] = useState<'idle' | 'connecting' | 'challenge'>('idle');
  const begin = useNewestRun();

  function stop() {
    begin();
    setStep('idle');
  }

  async function start() {
    const isNewest = begin();
    setStep('connecting');
    // Without a connection the check gives no answer, and its page would be shown empty.
    const canAsk = await isConnected();
    if (!isNewest()) return;
    if (canAsk) return setStep('challenge');
    stop();
    onFailed(t('auth:login.connectionProblem'));
  }

  function cancel() {
    stop();
    onCancelled?.();
  }

  function handleMessage(message: string) {
    if (message.includes('Timeout')) return recaptcha.current?.show();
    if (message === 'cancel') return cancel();
    stop();
    if (message === '' || message === 'expired' || message === 'error') {
      return onFailed(t(failure ?? 'auth:forgotPassword.error'));
    }
    onPassed(message);
  }

  return { step, start, stop, recaptcha: { ref: recaptcha, onMessage: handleMessage, onCancel: cancel } };
}

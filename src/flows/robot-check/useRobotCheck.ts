import { useRef, useState } from 'react';
import type { RecaptchaHandle } from '@/components/recaptcha/types';
import { type TextKey, t } from '@/core/i18n';
import { useNewestRun } from '@/flows/loading/newestRun';
import { isConnected } from '@/platform/connectivity';

type Options = {
  /** Called with the token that proves the check to the platform. It is valid for one request. */
  onPassed: (captcha: string) => void;
  /** Called with the reason, in words for the patient. */
  onFailed: (reason: string) => void;
  onCancelled?: () => void;
  /** The message for the patient after a failed check. */
  failure?: TextKey;
};

/** Runs the check against robots. The screen renders it as `RobotCheck`. */
export function useRobotCheck({ onPassed, onFailed, onCancelled, failure }: Options) {
  const recaptcha = useRef<RecaptchaHandle>(null);
  const [step, setStep] = useState<'idle' | 'connecting' | 'challenge'>('idle');
  const runs = useNewestRun();

  function stop() {
    runs.cancel();
    setStep('idle');
  }

  async function start() {
    const isNewest = runs.start();
    setStep('connecting');
    // Without a connection, the page of the check would stay empty and never report a result.
    const isOnline = await isConnected();
    if (!isNewest()) return;
    if (isOnline) return setStep('challenge');
    stop();
    onFailed(t('auth:login.connectionProblem'));
  }

  function cancel() {
    stop();
    onCancelled?.();
  }

  function handleMessage(message: string) {
    // The page has loaded but reports nothing, so the patient gets to see it.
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

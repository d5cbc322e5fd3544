import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { codeLength } from '@/components/code-input/CodeInput';
import { reasonOf } from '@/core/api/reasonOf';
import { type Channel, checkSignUpCode, sendSignUpCode } from '@/core/api/signUp';
import { pauseLeft } from '@/core/time/pauseLeft';
import { useNow } from '@/flows/clock/useNow';
import { useNewestRun } from '@/flows/loading/newestRun';
import { store } from '@/store';
import { selectSignup, setPreSignupId } from '@/store/slices/signup';
import { goTo } from '../shell/steps';

/** How long the patient has to wait before requesting another code. */
const pauseMs = 76_000;
/** How long the success message is shown before the next question. */
const readingMs = 2000;

/** "wrong": the platform has refused the last code. */
type Step = 'ready' | 'sending' | 'checking' | 'wrong' | 'unanswered' | 'confirmed';

/** Sends a code through the channel that the patient prefers, and checks the typed code as soon as it is complete. */
export function useValidation() {
  const field = useRef<TextInput>(null);
  const runs = useNewestRun();
  const [step, setStep] = useState<Step>('ready');
  /** The channel of the last code that was sent. */
  const [channel, setChannel] = useState<Channel>();
  const [requestedChannel, setRequestedChannel] = useState<Channel>();
  const [code, setCode] = useState('');
  const [sentAt, setSentAt] = useState(0);
  const [error, setError] = useState('');
  const msLeft = pauseLeft(sentAt, pauseMs, useNow());

  /** Starts a step. Late answers to earlier requests are ignored from then on. */
  function start(next: Step) {
    setStep(next);
    setError('');
    return runs.start();
  }

  async function send(by: Channel) {
    const isNewest = start('sending');
    setRequestedChannel(by);
    setCode('');
    const requestedAt = Date.now();
    const answer = await sendSignUpCode(selectSignup(store.getState()), by);
    if (!isNewest()) return;
    setStep('ready');
    // If no new code was sent, the former code is still valid.
    if (answer.kind !== 'sent') return setError(reasonOf(answer));
    store.dispatch(setPreSignupId({ id: answer.id }));
    setChannel(by);
    setSentAt(requestedAt);
  }

  async function check(typed: string) {
    const isNewest = start('checking');
    const answer = await checkSignUpCode(selectSignup(store.getState()).id, typed);
    if (!isNewest()) return;
    if (answer.kind === 'yes') return setStep('confirmed');
    if (answer.kind === 'refused') {
      setStep('wrong');
      setCode('');
      // Phones can't focus a field that is still locked, so focus it after the next render.
      return void setTimeout(() => field.current?.focus());
    }
    setStep('unanswered');
    setError(reasonOf(answer));
  }

  function changeCode(typed: string) {
    setCode(typed);
    if (typed.length === codeLength) check(typed);
    // The code is not complete any more, so there is nothing to check again.
    else if (step === 'unanswered') start('ready');
  }

  useEffect(() => {
    if (step !== 'confirmed') return;
    const timer = setTimeout(() => goTo('planQuestion'), readingMs);
    return () => clearTimeout(timer);
  }, [step]);

  return {
    field,
    step,
    channel,
    requestedChannel,
    code,
    changeCode,
    secondsLeft: Math.ceil(msLeft / 1000),
    error,
    send,
    checkAgain: () => check(code),
    closeNotice: () => setStep((now) => (now === 'wrong' ? 'ready' : now)),
  };
}

import { useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { codeLength } from '@/components/code-input/CodeInput';
import { reasonOf } from '@/core/api/reasonOf';
import { type Channel, checkSignUpCode, sendSignUpCode } from '@/core/api/signUp';
import { useNow } from '@/flows/clock/useNow';
import { useNewestRun } from '@/flows/loading/newestRun';
import { store } from '@/store';
import { selectSignup, setPreSignupId } from '@/store/slices/signup';
import { goTo } from '../shell/steps';

/** Until she may ask for another code. */
const pauseMs = 76_000;
/** For the good news, before the next question comes. */
const readingMs = 2000;

/** "wrong": the code that was checked last. */
type Step = 'ready' | 'sending' | 'checking' | 'wrong' | 'unanswered' | 'confirmed';

/** Sends a code by the way that she prefers, and checks what she types as soon as it is complete. */
export function useValidation() {
  const field = useRef<TextInput>(null);
  const begin = useNewestRun();
  const [step, setOwnStep] = useState<Step>('ready');
  /** The way that the last code has gone, and the one that is asked for. */
  const [channel, setChannel] = useState<Channel>();
  const [wanted, setWanted] = useState<Channel>();
  const [code, setCode] = useState('');
  const [mayAskAt, setMayAskAt] = useState(0);
  const [trouble, setTrouble] = useState('');
  const pauseLeft = Math.min(pauseMs, Math.max(0, mayAskAt - useNow()));

  function start(next: Step) {
    setOwnStep(next);
    setTrouble('');
    return begin();
  }

  async function send(by: Channel) {
    const isNewest = start('sending');
    setWanted(by);
    setCode('');
    const askedAt = Date.now();
    const answer = await sendSignUpCode(selectSignup(store.getState()), by);
    if (!isNewest()) return;
    setOwnStep('ready');
    // The code before it still holds.
    if (answer.kind !== 'sent') return setTrouble(reasonOf(answer));
    store.dispatch(setPreSignupId({ id: answer.id }));
    setChannel(by);
    setMayAskAt(askedAt + pauseMs);
  }

  async function check(typed: string) {
    const isNewest = start('checking');
    const answer = await checkSignUpCode(selectSignup(store.getState()).id, typed);
    if (!isNewest()) return;
    if (answer.kind === 'yes') return setOwnStep('confirmed');
    if (answer.kind === 'no') {
      setOwnStep('wrong');
      setCode('');
      // Phones give the focus to no field that is still locked.
      return void setTimeout(() => field.current?.focus());
    }
    setOwnStep('unanswered');
    setTrouble(reasonOf(answer));
  }

  function type(typed: string) {
    setCode(typed);
    if (typed.length === codeLength) check(typed);
    // There is nothing whole to check again.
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
    wanted,
    code,
    type,
    secondsLeft: Math.ceil(pauseLeft / 1000),
    trouble,
    send,
    checkAgain: () => check(code),
    closeNotice: () => setOwnStep((now) => (now === 'wrong' ? 'ready' : now)),
  };
}

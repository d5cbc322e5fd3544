import { useRef, useState } from 'react';
import { checkAuthorization } from '@/core/api/calls';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { selectClinicToken } from '@/store/slices/chosenClinic';
import { utcMoment } from './utcMoment';

const tokenLength = 6;

/** `wrong` also while it is being typed. `unreachable`: nobody has judged it. */
type Step = 'empty' | 'wrong' | 'checking' | 'unreachable' | 'accepted';

/** Has the insurer's token checked as soon as it is complete. One that was accepted stays so. */
export function useTokenCheck(idAtendimento?: Id, idProfissional?: Id) {
  const [text, setText] = useState('');
  const [step, setStep] = useState<Step>('empty');
  const newest = useRef(0);

  async function check(authorization: string) {
    newest.current += 1;
    const run = newest.current;
    setStep('checking');
    const token = selectClinicToken(store.getState());
    const answer = await checkAuthorization(
      {
        attendanceId: idAtendimento,
        professionalId: idProfissional,
        authorization,
        dateTime: utcMoment(new Date()),
      },
      token,
    );
    if (answer.kind === 'authorized') return setStep('accepted');
    // She has typed on meanwhile, and the newer text has a step of its own.
    if (run !== newest.current) return;
    setStep(answer.kind === 'wrong' ? 'wrong' : 'unreachable');
  }

  function type(typed: string) {
    setText(typed);
    if (step === 'accepted' || typed === text) return;
    if (typed.length === tokenLength) return check(typed);
    newest.current += 1;
    setStep(typed === '' ? 'empty' : 'wrong');
  }

  return { text, step, type, checkAgain: () => check(text) };
}

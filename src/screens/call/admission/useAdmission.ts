import { useEffect, useRef, useState } from 'react';
import type { Id } from '@/core/api/types';
import { checkRoute } from './checkRoute';

/** `shut`: the gate would not open for want of a connection. `through`: the caller has nothing more to show. */
export type AdmissionStep = 'calling' | 'checking' | 'shut' | 'through' | 'token';

/** One sheet has to be gone before the next one comes. */
const changeOfSheets = 600;

/**
 * From the tap that accepts a call to the call itself. Whoever announces a call goes by `step`: it stays
 * until the patient is through, and comes back when she was not let in, for it may be her only way there.
 */
export function useAdmission(attendanceId: Id | undefined, enter: () => void) {
  const [step, setStep] = useState<AdmissionStep>('calling');
  const isAnnounced = useRef(false);
  useEffect(() => {
    isAnnounced.current = true;
    return () => {
      isAnnounced.current = false;
    };
  }, []);

  async function accept() {
    setStep('checking');
    const gate = await checkRoute(attendanceId);
    // The call may have ended, or the phone have changed hands.
    if (!isAnnounced.current) return;
    if (gate === 'unreachable') return setStep('shut');
    setStep('through');
    if (gate === 'open') return enter();
    setTimeout(() => setStep('token'), changeOfSheets);
  }

  return { step, accept, askAgain: () => setStep('calling') };
}

import { useEffect, useRef, useState } from 'react';
import { sheetClosingMs } from '@/components/page/Sheet';
import { recoverLabPassword } from '@/core/api/labs';
import { forPatient } from '@/flows/loading/forPatient';

/** Asks the laboratories to send the patient's password again. `step` and `isSent` show the result. */
export function useLabPassword() {
  const [step, setStep] = useState<'idle' | 'requesting' | 'done'>('idle');
  const [isSent, setIsSent] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function recover() {
    if (step === 'requesting') return;
    setStep('requesting');
    const answer = await forPatient(recoverLabPassword);
    if (answer.kind === 'overtaken') return;
    setIsSent(answer.kind === 'accepted');
    // Waits until the help sheet has closed, because this request can start there.
    timer.current = setTimeout(() => setStep('done'), sheetClosingMs);
  }

  return { step, isSent, recover, close: () => setStep('idle') };
}

import { useEffect, useRef, useState } from 'react';
import { recoverLabPassword } from '@/core/api/labs';
import { forPatient } from '@/flows/loading/forPatient';

/** A sheet that asks for it closes first. */
const closingMs = 600;

/** Asks the laboratories to send her password once more, and tells what became of it. */
export function useLabPassword() {
  const [step, setStep] = useState<'idle' | 'asking' | 'told'>('idle');
  const [isSent, setIsSent] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function recover() {
    if (step === 'asking') return;
    setStep('asking');
    const answer = await forPatient(recoverLabPassword);
    if (answer.kind === 'overtaken') return;
    setIsSent(answer.kind === 'accepted');
    timer.current = setTimeout(() => setStep('told'), closingMs);
  }

  return { step, isSent, recover, close: () => setStep('idle') };
}

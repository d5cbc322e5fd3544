import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * For what an answer leads to: it waits until the patient has the screen before her again. A screen that a call has
 * replaced leads nobody anywhere.
 */
export function useOnceInFront<Outcome>(act: (outcome: Outcome) => void) {
  const [pending, setPending] = useState<{ outcome: Outcome }>();
  const isInFront = useIsFocused();
  const actNow = useEffectEvent((outcome: Outcome) => {
    setPending(undefined);
    act(outcome);
  });
  useEffect(() => {
    if (pending && isInFront) actNow(pending.outcome);
  }, [pending, isInFront]);
  return (outcome: Outcome) => setPending({ outcome });
}

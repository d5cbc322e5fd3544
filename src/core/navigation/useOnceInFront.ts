import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Acts on the outcome of a request as soon as the patient is back on this screen. If a call has replaced the screen,
 * nothing happens.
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

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Returns a function that takes the outcome of a request. `act` is called with it as soon as this screen is on top, at
 * once or when the patient comes back. If a call has replaced the screen, `act` is never called.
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

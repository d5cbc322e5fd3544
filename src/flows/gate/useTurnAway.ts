import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Cancels what a screen has started when the patient leaves the screen before it is done. Otherwise, a late answer
 * would switch to another family member while the patient is doing something else.
 */
export function useTurnAway(isUnderWay: boolean, end: () => void) {
  const isInFront = useIsFocused();
  const turnAway = useEffectEvent(() => {
    if (isUnderWay) end();
  });
  useEffect(() => {
    if (isInFront) return () => turnAway();
  }, [isInFront]);
}

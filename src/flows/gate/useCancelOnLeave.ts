import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Cancels what a screen has started when the patient leaves the screen before it is done. Otherwise, a late answer
 * would switch to another family member while the patient is doing something else.
 */
export function useCancelOnLeave(isUnderWay: boolean, cancel: () => void) {
  const isInFront = useIsFocused();
  const cancelIfUnderWay = useEffectEvent(() => {
    if (isUnderWay) cancel();
  });
  useEffect(() => {
    if (isInFront) return () => cancelIfUnderWay();
  }, [isInFront]);
}

import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `cancel` when the patient leaves the screen while its request is still under way. Otherwise, a late answer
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

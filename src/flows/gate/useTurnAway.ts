import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Ends what a screen has begun when the patient leaves that screen before it is done. A late answer would put somebody
 * else of the family in her place, in the middle of what she does by then.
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

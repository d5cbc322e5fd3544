import { useEffect, useState, useSyncExternalStore } from 'react';
import { AccessibilityInfo, Animated, Easing, Platform } from 'react-native';

// Everything moves by what the toolkit brings along: an animation library of its own would be a third of all
// that a patient has to load before she can sign in.

/** Off the script's thread where there is another one. Only transforms and opacity can go there. */
export const useNativeDriver = Platform.OS !== 'web';

let isMotionReduced = false;
const followers = new Set<() => void>();

function tellFollowers(isReduced: boolean) {
  isMotionReduced = isReduced;
  for (const follower of followers) follower();
}

/** The system is asked once for all that moves. */
function follow(follower: () => void) {
  if (followers.size === 0) AccessibilityInfo.isReduceMotionEnabled().then(tellFollowers);
  followers.add(follower);
  return () => void followers.delete(follower);
}

AccessibilityInfo.addEventListener('reduceMotionChanged', tellFollowers);

export const useReducedMotion = () => useSyncExternalStore(follow, () => isMotionReduced);

type Glide = {
  /** Where it stands when it appears; at its target unless told otherwise. */
  from?: number;
  /** Time for the whole way. */
  ms: number;
  delay?: number;
  easing?: (part: number) => number;
  /** It sets a width or a height, which only the script's thread can do. */
  isLayout?: boolean;
};

const slowingDown = Easing.out(Easing.cubic);

/** A value that glides after its target; for people who asked for less motion it jumps. */
export function useGlide(
  target: number,
  { from = target, ms, delay = 0, easing = slowingDown, isLayout = false }: Glide,
): Animated.Value {
  const [value] = useState(() => new Animated.Value(from));
  const duration = useReducedMotion() ? 0 : ms;
  useEffect(() => {
    Animated.timing(value, {
      toValue: target,
      duration,
      delay,
      easing,
      useNativeDriver: useNativeDriver && !isLayout,
    }).start();
  }, [value, target, duration, delay, easing, isLayout]);
  return value;
}

/** Goes from 0 to 1 when something appears and back when it leaves. */
export const useWayIn = (isShown: boolean, ms: number) => useGlide(isShown ? 1 : 0, { from: 0, ms });

import { useNativeDriver, useReducedMotion } from 'kairu-app-components/shared';
import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

/** The heights of the sheet's stages: the first controls, all controls, and the files. */
const heights = [90, 180, 400];
const [lowest = 0] = heights;
const highest = heights.at(-1) ?? 0;

/** Speed (pixels per ms) from which a swipe always leads to the next stage, however short it is. */
const minSwipeSpeed = 0.5;

/** The sheet with the controls, at the lower edge of a call. The patient drags it from stage to stage. */
export function useSheet() {
  const [stage, setStage] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const isMotionReduced = useReducedMotion();
  const [height] = useState(() => new Animated.Value(lowest));
  const latest = useRef({ stage, isMotionReduced });
  useEffect(() => {
    latest.current = { stage, isMotionReduced };
  });

  const [{ pan, moveTo }] = useState(() => {
    function moveTo(next: number) {
      const { isMotionReduced } = latest.current;
      const toValue = heights[next] ?? 0;
      setStage(next);
      if (next > 0) setIsOpen(true);
      const onArrived = () => next === 0 && setIsOpen(false);
      if (isMotionReduced) {
        height.setValue(toValue);
        onArrived();
      } else {
        Animated.spring(height, { toValue, bounciness: 0, useNativeDriver }).start(
          ({ finished }) => finished && onArrived(),
        );
      }
    }

    const heightAt = (dy: number) => {
      const { stage } = latest.current;
      return Math.max(lowest, Math.min((heights[stage] ?? 0) - dy, highest));
    };

    function release(_: unknown, { dy, vy }: { dy: number; vy: number }) {
      const { stage } = latest.current;
      const reached = heightAt(dy);
      if (Math.abs(vy) > minSwipeSpeed) {
        return moveTo(Math.max(0, Math.min(stage + (vy < 0 ? 1 : -1), heights.length - 1)));
      }
      const distances = heights.map((each) => Math.abs(each - reached));
      moveTo(distances.indexOf(Math.min(...distances)));
    }

    const pan = PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dy) > 6 && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant: () => setIsOpen(true),
      onPanResponderMove: (_, { dy }) => height.setValue(heightAt(dy)),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    });
    return { pan, moveTo };
  });

  return {
    stage,
    /** Whether anything above the lowest stage can be seen. */
    isOpen,
    /** Whether the files are visible. The sheet then covers the middle of the screen. */
    hasFiles: stage === heights.length - 1,
    moveTo,
    handlers: pan.panHandlers,
    /** The stage as an animated value, from 0 to the last stage. */
    index: height.interpolate({ inputRange: heights, outputRange: heights.map((_, index) => index) }),
    style: { height: highest, transform: [{ translateY: Animated.subtract(highest, height) }] },
  };
}

import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

export type Bounds = { left: number; right: number; top: number; bottom: number };

const within = (value: number, least: number, most: number) => Math.max(least, Math.min(value, most));

/** Lets the patient drag an element. `bounds` is how far it can move from its first position. */
export function useDrag(bounds: Bounds) {
  const [place] = useState(() => new Animated.ValueXY());
  const settled = useRef({ x: 0, y: 0 });
  const limits = useRef(bounds);
  useEffect(() => {
    limits.current = bounds;
  });

  const [pan] = useState(() => {
    const reach = ({ dx, dy }: { dx: number; dy: number }) => {
      const { left, right, top, bottom } = limits.current;
      return {
        x: within(settled.current.x + dx, left, right),
        y: within(settled.current.y + dy, top, bottom),
      };
    };
    const settle = (_: unknown, gesture: { dx: number; dy: number }) => {
      settled.current = reach(gesture);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) + Math.abs(dy) > 4,
      onPanResponderMove: (_, gesture) => place.setValue(reach(gesture)),
      onPanResponderRelease: settle,
      onPanResponderTerminate: settle,
    });
  });

  return { handlers: pan.panHandlers, style: { transform: place.getTranslateTransform() } };
}

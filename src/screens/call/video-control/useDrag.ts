import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';

export type Bounds = { left: number; right: number; top: number; bottom: number };

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(value, max));

/** Lets the patient drag an element. `bounds` is how far it can move from its first position. */
export function useDrag(bounds: Bounds) {
  const [position] = useState(() => new Animated.ValueXY());
  const start = useRef({ x: 0, y: 0 });
  const limits = useRef(bounds);
  useEffect(() => {
    limits.current = bounds;
  });

  const [pan] = useState(() => {
    const positionAt = ({ dx, dy }: { dx: number; dy: number }) => {
      const { left, right, top, bottom } = limits.current;
      return {
        x: clamp(start.current.x + dx, left, right),
        y: clamp(start.current.y + dy, top, bottom),
      };
    };
    const keepPosition = (_: unknown, gesture: { dx: number; dy: number }) => {
      start.current = positionAt(gesture);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) + Math.abs(dy) > 4,
      onPanResponderMove: (_, gesture) => position.setValue(positionAt(gesture)),
      onPanResponderRelease: keepPosition,
      onPanResponderTerminate: keepPosition,
    });
  });

  return { handlers: pan.panHandlers, style: { transform: position.getTranslateTransform() } };
}

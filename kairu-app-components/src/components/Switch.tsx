import { useRef } from 'react';
import type { AccessibilityActionEvent, GestureResponderEvent } from 'react-native';
import Animated, { useReducedMotion } from 'react-native-reanimated';
import { makePaletteStyles } from '../tokens';

type Props = {
  /** What it switches, for screen readers. */
  label: string;
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  /** True while a finger is on the switch, so that a list around it can hold still. */
  lockScroll?: (isLocked: boolean) => void;
};

const TRACK_WIDTH = 40;
/** How far a finger may tremble before a tap becomes a drag. */
const TREMBLE = 6;

export function Switch({ label, value, onValueChange, disabled = false, lockScroll }: Props) {
  const styles = useStyles();
  const duration = useReducedMotion() ? 0 : 300;
  const touch = useRef({ start: 0, isDrag: false, told: value });

  function tell(isOn: boolean) {
    if (touch.current.told === isOn) return;
    touch.current.told = isOn;
    onValueChange?.(isOn);
  }

  function toggle() {
    touch.current.told = value;
    tell(!value);
  }

  function begin(event: GestureResponderEvent) {
    touch.current = { start: event.nativeEvent.locationX, isDrag: false, told: value };
    lockScroll?.(true);
    toggle();
  }

  function drag(event: GestureResponderEvent) {
    const x = event.nativeEvent.locationX;
    touch.current.isDrag ||= Math.abs(x - touch.current.start) > TREMBLE;
    if (touch.current.isDrag) tell(x > TRACK_WIDTH / 2);
  }

  const end = () => lockScroll?.(false);
  const touches = {
    onStartShouldSetResponderCapture: () => true,
    onMoveShouldSetResponderCapture: () => true,
    onResponderTerminationRequest: () => false,
    onResponderGrant: begin,
    onResponderMove: drag,
    onResponderRelease: end,
    onResponderTerminate: end,
  };
  const withoutTouch = {
    accessibilityActions: [{ name: 'activate' }],
    onAccessibilityAction: (event: AccessibilityActionEvent) =>
      event.nativeEvent.actionName === 'activate' && toggle(),
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (event.key !== ' ' && event.key !== 'Enter') return;
      event.preventDefault();
      toggle();
    },
  };

  return (
    <Animated.View
      accessible
      role="switch"
      aria-label={label}
      aria-checked={value}
      aria-disabled={disabled}
      tabIndex={disabled ? -1 : 0}
      hitSlop={{ top: 11, bottom: 11, left: 2, right: 2 }}
      {...(!disabled && { ...touches, ...withoutTouch })}
      style={[
        styles.track,
        disabled ? styles.disabled : value ? styles.on : styles.off,
        {
          transitionProperty: 'backgroundColor',
          transitionDuration: duration,
          transitionTimingFunction: 'linear',
        },
      ]}
    >
      <Animated.View
        style={[
          styles.knob,
          { transform: [{ translateX: value ? 18 : 0 }] },
          { transitionProperty: 'transform', transitionDuration: duration, transitionTimingFunction: 'ease' },
        ]}
      />
    </Animated.View>
  );
}

const useStyles = makePaletteStyles(({ backgroundDisabled, fontDisabled, success, white }) => ({
  track: { width: TRACK_WIDTH, height: 22, borderRadius: 11, padding: 3 },
  off: { backgroundColor: fontDisabled },
  on: { backgroundColor: success[300] },
  disabled: { backgroundColor: backgroundDisabled },
  knob: { width: 16, height: 16, borderRadius: 8, backgroundColor: white, pointerEvents: 'none' },
}));

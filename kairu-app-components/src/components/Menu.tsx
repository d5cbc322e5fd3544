import { type Animated, Easing, StyleSheet } from 'react-native';
import { Touchable, useGlide } from '../shared';
import { texts } from '../texts';
import { Line } from './Line';

type Props = { menuShown?: boolean; onMenuPress?: () => void };

/** Three bars that turn into a cross while the menu is open. */
export function Menu({ menuShown = false, onMenuPress }: Props) {
  const target = menuShown ? 1 : 0;
  const turn = useGlide(target, { ms: 300, easing: Easing.linear });
  const slide = useGlide(target, { ms: 350, easing: Easing.linear });
  const fade = useGlide(target, { ms: 200, easing: Easing.linear });
  const moveTo = (progress: Animated.Value, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [0, end] });

  /** Turns a bar by 45° and moves it to the middle of the icon, along the bar's own rotated axis. */
  const crossedBar = (side: 1 | -1) => ({
    transform: [
      { translateX: moveTo(turn, SHIFT) },
      { rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${45 * side}deg`] }) },
      { translateY: moveTo(turn, 8.5 * side) },
    ],
  });
  const middleBar = {
    opacity: fade.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
    transform: [{ translateX: moveTo(slide, -SHIFT) }],
  };

  return (
    <Touchable
      aria-label={texts.menu}
      aria-expanded={menuShown}
      reach={8}
      onPress={onMenuPress}
      style={styles.icon}
    >
      {[crossedBar(1), middleBar, crossedBar(-1)].map((lineStyles, bar) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change their order.
        <Line key={bar} height={2} borderRadius={8} color="#929390" lineStyles={lineStyles} />
      ))}
    </Touchable>
  );
}

const WIDTH = 20;
const SHIFT = 0.3 * WIDTH;

const styles = StyleSheet.create({
  icon: { width: WIDTH, height: 14, alignItems: 'center', justifyContent: 'space-between' },
});

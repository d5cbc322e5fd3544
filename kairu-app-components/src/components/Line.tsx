/*
 * Draws a rule across the full width, 1 high unless told otherwise. Later styles win: `lineStyles`
 * overrides the defaults, and a given `height`, `color` or `borderRadius` overrides both.
 */
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { variables as packageVariables, type Variables } from '../tokens';
import { definedOnly } from './definedOnly';

type Props = {
  height?: number;
  color?: string;
  borderRadius?: number;
  /**
   * Works as a switch: 3 and true both give `flex: 1`, while 0 adds nothing.
   */
  flex?: boolean | number;
  /** May hold animated values. */
  lineStyles?: StyleProp<ViewStyle>;
  variables?: Variables;
};

export function Line({ height, color, borderRadius, flex, lineStyles, variables = packageVariables }: Props) {
  return (
    <Animated.View
      style={[
        flex ? { flex: 1 } : undefined,
        { width: '100%', height: 1, backgroundColor: variables.backgroundDisabled },
        lineStyles,
        definedOnly({ borderRadius, backgroundColor: color, height }),
      ]}
    />
  );
}

import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { variables as packageVariables, type Variables } from '../tokens';
import { definedOnly } from './definedOnly';

type Props = {
  height?: number;
  color?: string;
  borderRadius?: number;
  flex?: boolean | number;
  /** May hold animated styles. */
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

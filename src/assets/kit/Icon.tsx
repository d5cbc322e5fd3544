import { useStyleTheme } from 'kairu-app-components/theme';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { type IconName, icons } from './icons';

export type { IconName };

type Props = {
  name: IconName;
  /** Defaults to the grey of explanations. */
  color?: ColorValue;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A line icon. Screen readers skip it, so the control around it needs the accessible name. */
export function Icon({ name, color, size = 24, style }: Props) {
  const { colors } = useStyleTheme();
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none" style={style}>
      <Path
        d={icons[name]}
        stroke={color ?? colors.neutral[300]}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

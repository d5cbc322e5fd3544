import type { ColorValue } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

export const alertStatusEnum = { SUCCESS: 'success', DANGER: 'danger', WARNING: 'warning' } as const;

export type AlertStatus = (typeof alertStatusEnum)[keyof typeof alertStatusEnum];

const signs: Record<AlertStatus, string> = {
  success: 'M7.5 12.3l3 3 6-6.3',
  danger: 'M8.5 8.5l7 7M15.5 8.5l-7 7',
  warning: 'M12 7v6M12 16.5v.1',
};

type Props = { status: AlertStatus; color: ColorValue; size?: number };

/** The sign of how something went, in a circle. */
export const StatusIcon = ({ status, color, size = 26 }: Props) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={10} stroke={color} strokeWidth={2} />
    <Path d={signs[status]} stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

import Svg, { Circle, Path } from 'react-native-svg';
import type { DrawingProps } from './types';

const signs = {
  success: 'M8 12.5l2.8 2.8L16 9.5',
  danger: 'M12 7v6M12 16.5v.01',
  warning: 'M12 9.5v4.5M12 17v.01',
  info: 'M12 11.5V17M12 7.5v.01',
};

export type Kind = keyof typeof signs;

/** The icon for a kind of message. */
export const Sign = ({ kind, width = 24, height = 24, fill }: DrawingProps & { kind: Kind }) => (
  <Svg
    width={width}
    height={height}
    viewBox="0 0 24 24"
    fill="none"
    stroke={fill}
    strokeWidth={2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    {kind === 'warning' ? <Path d="M12 3.5L2 20.5h20z" /> : <Circle cx={12} cy={12} r={9.5} />}
    <Path d={signs[kind]} />
  </Svg>
);

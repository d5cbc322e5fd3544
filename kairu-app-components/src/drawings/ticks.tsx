import Svg, { Circle, Path } from 'react-native-svg';

/** White, so both drawings need a filled square behind them. */
export const Check = () => (
  <Svg width={8} height={8} viewBox="0 0 8 8" fill="none">
    <Path d="M1 4.2l2 2 4-4.4" stroke="#fff" strokeWidth={1.4} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

export const Dot = () => (
  <Svg width={12} height={12} viewBox="0 0 12 12">
    <Circle cx={6} cy={6} r={3} fill="#fff" />
  </Svg>
);

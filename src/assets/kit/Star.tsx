import Svg, { Path } from 'react-native-svg';

type Props = {
  width?: number;
  height?: number;
  fill?: string;
  /** Outline colour. Defaults to the fill colour. */
  stroke?: string;
};

/** A star with soft corners, for ratings. */
export const Star = ({ width, height = 30, fill = 'none', stroke = fill }: Props) => (
  <Svg width={width ?? height} height={height} viewBox="0 0 24 24">
    <Path
      d="M12 3l2.7 5.7 6.2.8-4.5 4.3 1.1 6.2-5.5-3-5.5 3 1.1-6.2L3.1 9.5l6.2-.8z"
      fill={fill}
      stroke={stroke}
      strokeWidth={1.8}
      strokeLinejoin="round"
    />
  </Svg>
);

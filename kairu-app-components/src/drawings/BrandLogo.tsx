import Svg, { Path } from 'react-native-svg';
import type { LogoArt, LogoColours } from '../logos/types';

type Props = {
  art: LogoArt;
  colours?: LogoColours;
  /** Shows the mark without the name. */
  isMark?: boolean;
  width?: number;
  height?: number;
};

export function BrandLogo({ art, colours: customColours, isMark, width, height = 44 }: Props) {
  const colours = customColours ?? art.colours;
  const length = isMark ? 42 : art.width;
  return (
    <Svg width={width ?? (height * length) / 44} height={height} viewBox={`0 0 ${length} 44`}>
      {art.mark(colours)}
      {!isMark && <Path d={art.name} fill={colours.name} />}
    </Svg>
  );
}

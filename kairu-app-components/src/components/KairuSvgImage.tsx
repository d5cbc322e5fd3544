import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { tintsOf } from '../theme';
import { usePalette } from '../tokens';

type Props = {
  /** A drawing that paints itself with the colours it is handed. */
  svg: ReactElement;
  color?: string;
  /** Leaves the drawing its own colours, as brand marks need. */
  avoidWhitelabel?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function KairuSvgImage({ svg, color, avoidWhitelabel, containerStyle }: Props) {
  const colors = { fill: color, currentColor: color, ...tintsOf(usePalette()) };
  return <View style={containerStyle}>{avoidWhitelabel ? svg : cloneElement(svg, colors)}</View>;
}

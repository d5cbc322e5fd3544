import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { tintsOf } from '../theme';
import { usePalette } from '../tokens';

type Props = {
  /** A drawing that accepts the colours of `DrawingProps`. */
  svg: ReactElement;
  color?: string;
  /** Keeps the drawing's own colours. Brand logos need this. */
  avoidWhitelabel?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

export function KairuSvgImage({ svg, color, avoidWhitelabel, containerStyle }: Props) {
  const colors = { fill: color, currentColor: color, ...tintsOf(usePalette()) };
  return <View style={containerStyle}>{avoidWhitelabel ? svg : cloneElement(svg, colors)}</View>;
}

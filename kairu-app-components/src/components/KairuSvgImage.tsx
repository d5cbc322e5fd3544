import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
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
  const { primary, secondary } = usePalette();
  const colors = {
    fill: color,
    currentColor: color,
    primary100: primary[100],
    primary200: primary[200],
    primary300: primary[300],
    primary400: primary[400],
    primary500: primary[500],
    secondary100: secondary[100],
    secondary200: secondary[200],
    secondary300: secondary[300],
    secondary400: secondary[400],
    secondary500: secondary[500],
  };
  return <View style={containerStyle}>{avoidWhitelabel ? svg : cloneElement(svg, colors)}</View>;
}

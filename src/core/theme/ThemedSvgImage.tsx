import { tintsOf } from 'kairu-app-components/theme';
import { cloneElement, type ReactElement, use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { baseTints, type DrawingProps } from '@/assets/kit/Canvas';
import { ThemeContext } from './ThemeProviderLocal';

type ThemedSvgImageProps = {
  svg: ReactElement<DrawingProps>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Keeps the colours of the base theme for every brand. */
  avoidWhitelabel?: boolean;
};

/** Renders a drawing in the colours of the brand. */
export function ThemedSvgImage({ svg, containerStyle, avoidWhitelabel }: ThemedSvgImageProps) {
  const { theme } = use(ThemeContext);
  const tints = avoidWhitelabel ? baseTints : tintsOf(theme.colors);
  return <View style={containerStyle}>{cloneElement(svg, tints)}</View>;
}

import type { ReactNode } from 'react';
import { Text as NativeText, type StyleProp, type TextProps, type TextStyle } from 'react-native';
import { typography as scale, type TypographyName, usePalette } from '../tokens';
import { definedOnly } from './definedOnly';

type Props = Omit<TextProps, 'style'> & {
  /** The text. `children` are shown only without it. */
  label?: string;
  children?: ReactNode;
  typography?: TypographyName;
  color?: string;
  /** The kind of message, which sets the colour and overrides `color`. */
  type?: 'success' | 'danger' | 'warning' | 'info';
  textAlign?: TextStyle['textAlign'];
  flex?: boolean | number;
  fontFamily?: string;
  fontSize?: number;
  lineHeight?: number;
  /** Overrides all other styles. */
  textStyles?: StyleProp<TextStyle>;
};

export function Text({
  label,
  children,
  typography,
  color,
  type,
  textAlign = 'left',
  flex,
  fontFamily,
  fontSize,
  lineHeight,
  textStyles,
  onPress,
  ...rest
}: Props) {
  const { success, danger, warning, info } = usePalette();
  const typeColors = { success: success[300], danger: danger[300], warning: warning[300], info: info[400] };
  return (
    <NativeText
      role={onPress ? 'button' : undefined}
      {...rest}
      onPress={onPress}
      style={[
        typography && scale[typography],
        definedOnly({ color, textAlign, flex: flex ? 1 : undefined, fontFamily, fontSize, lineHeight }),
        type && { color: typeColors[type] },
        textStyles,
      ]}
    >
      {label || children}
    </NativeText>
  );
}

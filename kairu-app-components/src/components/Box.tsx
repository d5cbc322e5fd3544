import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { usePalette } from '../tokens';
import { definedOnly } from './definedOnly';

type Layout = Pick<
  ViewStyle,
  | 'padding'
  | 'borderRadius'
  | 'borderWidth'
  | 'borderColor'
  | 'flexDirection'
  | 'backgroundColor'
  | 'height'
  | 'width'
  | 'justifyContent'
  | 'alignContent'
  | 'alignItems'
  | 'alignSelf'
  | 'elevation'
>;

export type BoxProps = Omit<ViewProps, 'style'> &
  Layout & {
    children?: ReactNode;
    flex?: boolean | number;
    /** Lets `boxStyles` hold animated values. */
    animated?: boolean;
    /** Cannot override the properties above that have a value or a default. */
    boxStyles?: StyleProp<ViewStyle>;
  };

export function Box({
  children,
  padding = 16,
  borderRadius = 8,
  borderWidth = 1,
  borderColor,
  flexDirection = 'column',
  backgroundColor,
  flex,
  height,
  width,
  justifyContent,
  alignContent,
  alignItems,
  alignSelf,
  elevation,
  animated,
  boxStyles,
  ...rest
}: BoxProps) {
  const { backgroundDisabled } = usePalette();
  const propStyles = definedOnly<ViewStyle>({
    flex: flex ? 1 : undefined,
    flexDirection,
    justifyContent,
    alignContent,
    alignItems,
    alignSelf,
    backgroundColor,
    height,
    width,
    borderWidth,
    borderRadius,
    padding,
    borderColor: borderColor ?? backgroundDisabled,
    elevation,
  });
  const Frame = animated ? Animated.View : View;
  // In the browser `paddingTop` counts only if it comes after `padding`. So `propStyles` comes first for the order of
  // the keys, and last for their values.
  return (
    <Frame {...rest} style={StyleSheet.flatten([propStyles, boxStyles, propStyles])}>
      {children}
    </Frame>
  );
}

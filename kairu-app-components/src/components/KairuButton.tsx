import type { ReactElement } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps, useFontScale } from '../shared';
import { makePaletteStyles, usePalette } from '../tokens';
import { definedOnly } from './definedOnly';
import { KairuLoader, type LoaderSize } from './KairuLoader';
import { KairuSvgImage } from './KairuSvgImage';
import { Text } from './Text';

type Props = Omit<TouchableProps, 'children' | 'onPress'> & {
  title: string;
  /** Called once for each press, even a long one. */
  onPress?: () => void;
  /** Shows a loader and disables the button. */
  busy?: boolean;
  /** Whether the loader grows when it appears. */
  isAnimated?: boolean;
  outline?: boolean;
  /** Size of the loader. The button itself is as large as its title needs. */
  size?: LoaderSize;
  fullWidth?: boolean;
  width?: number;
  height?: number;
  backgroundColor?: string;
  borderColor?: string;
  fontColor?: string;
  loaderColor?: string;
  /** A drawing before the title. */
  Svg?: ReactElement;
  style?: StyleProp<ViewStyle>;
};

export function KairuButton({
  title,
  onPress,
  busy = false,
  isAnimated = true,
  outline = false,
  disabled = false,
  size,
  fullWidth = false,
  width,
  height,
  backgroundColor,
  borderColor,
  fontColor,
  loaderColor,
  Svg,
  style,
  ...rest
}: Props) {
  const styles = useStyles();
  const { primary, neutral, white, backgroundDisabled } = usePalette();
  const fontScale = useFontScale();
  const look = `${outline ? 'outline' : 'filled'}${disabled ? 'Disabled' : ''}` as const;
  const titleColor = disabled ? neutral[300] : outline ? primary[300] : white;

  return (
    <Touchable
      testID="touchable-area"
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      onLongPress={onPress}
      style={[
        styles.button,
        fullWidth && styles.fullWidth,
        definedOnly({
          backgroundColor: backgroundColor ?? primary[300],
          borderColor: disabled ? backgroundDisabled : (borderColor ?? primary[300]),
          width,
          // Grows with the system font, so that large titles are not cut.
          height: height && height * fontScale,
        }),
        styles[look],
        style,
      ]}
      {...rest}
    >
      {busy && !disabled && (
        <View aria-hidden>
          <KairuLoader
            loading
            size={size}
            animateSize={isAnimated}
            color={loaderColor ?? (outline ? primary[300] : '#fff')}
          />
        </View>
      )}
      {Svg && !busy && <KairuSvgImage svg={Svg} />}
      <Text typography="button" textAlign="center" color={fontColor ?? titleColor} textStyles={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const useStyles = makePaletteStyles(({ primary, backgroundDisabled }) => ({
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
  },
  fullWidth: { width: '100%' },
  filled: {},
  filledDisabled: { backgroundColor: backgroundDisabled },
  outline: { backgroundColor: 'transparent', borderWidth: 2, borderColor: primary[300] },
  outlineDisabled: { backgroundColor: 'transparent', borderWidth: 2, borderColor: backgroundDisabled },
  title: { marginHorizontal: 8, flexShrink: 1 },
}));

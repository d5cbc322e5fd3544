import { Touchable, type TouchableProps } from 'kairu-app-components/shared';
import type { ReactElement } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { ThemePalette } from '@/core/brand';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Loader } from '../loader/Loader';
import { Icon } from './Icon';

export type ButtonSize = 'sm' | 'md' | 'lg';

type Props = Omit<TouchableProps, 'style' | 'children' | 'disabled' | 'onPress'> & {
  title: string;
  onPress?: () => void;
  busy?: boolean;
  disabled?: boolean;
  outline?: boolean;
  size?: ButtonSize;
  fullWidth?: boolean;
  width?: number;
  height?: number;
  minHeight?: ViewStyle['minHeight'];
  icon?: ImageSourcePropType;
  Svg?: ReactElement<DrawingProps>;
  /** Shows the icon or drawing after the title. */
  endIcon?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Uses the title style of the appointment details. `textStyle` then has no effect. */
  appoitmentDetailButton?: boolean;
};

const sizes = {
  sm: { fontSize: 14, padding: [8, 16], outlinePadding: [7, 14.5] },
  md: { fontSize: 16, padding: [12, 12], outlinePadding: [10, 10] },
  lg: { fontSize: 16, padding: [24, 24], outlinePadding: [22.5, 22.5] },
} as const;

export function Button({
  title,
  onPress,
  busy = false,
  disabled = false,
  outline = false,
  size,
  fullWidth,
  width,
  height,
  minHeight,
  icon,
  Svg,
  endIcon = false,
  style,
  textStyle,
  appoitmentDetailButton,
  ...rest
}: Props) {
  const styles = useStyles();
  const { fontSize, padding, outlinePadding } = sizes[size ?? 'md'];
  const [vertical, horizontal] = outline ? outlinePadding : padding;
  const fixedWidth = width !== undefined && { width, minWidth: 100 };

  const picture = busy ? null : Svg ? (
    <ThemedSvgImage svg={Svg} containerStyle={endIcon ? styles.pictureAtEnd : styles.pictureAtStart} />
  ) : icon ? (
    <Icon source={icon} size={size} outline={outline} disabled={disabled} endIcon={endIcon} />
  ) : null;

  return (
    <View
      testID="kairu-button"
      style={[styles.wrapper, style, fullWidth && styles.fullWidth, fixedWidth, { minHeight: height }]}
    >
      <Touchable
        testID="touchable-area"
        aria-busy={busy}
        disabled={disabled || busy}
        onPress={onPress}
        onLongPress={onPress}
        delayLongPress={500}
        reach={size === 'sm' ? 2 : 0}
        {...rest}
        style={[
          styles.body,
          fixedWidth,
          fullWidth && styles.fullWidth,
          { paddingVertical: vertical, paddingHorizontal: horizontal },
          outline ? styles.outlined : styles.filled,
          disabled && (outline ? styles.disabledOutlined : styles.disabledFilled),
          (height !== undefined || minHeight !== undefined) && {
            minHeight: height ?? minHeight,
            paddingVertical: 8,
            paddingHorizontal: 8,
          },
        ]}
      >
        <Loader loading={busy && !disabled} size={size} outline={outline} style={styles.loader} />
        {!endIcon && picture}
        <Text
          style={[
            appoitmentDetailButton ? styles.detailTitle : styles.title,
            { fontSize },
            disabled && styles.disabledTitle,
            outline && !disabled && styles.outlinedTitle,
            !appoitmentDetailButton && textStyle,
          ]}
        >
          {title}
        </Text>
        {endIcon && picture}
      </Touchable>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  wrapper: { alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  body: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    maxWidth: '100%',
    borderRadius: 8,
  },
  fullWidth: { width: '100%' },
  filled: { backgroundColor: colors.primary[300] },
  outlined: { backgroundColor: 'transparent', borderWidth: 2, borderColor: colors.primary[300] },
  disabledFilled: { backgroundColor: colors.extra.disabled_bg },
  disabledOutlined: { borderColor: colors.extra.disabled_bg },
  loader: { marginRight: 8 },
  pictureAtStart: { marginRight: 8 },
  pictureAtEnd: { marginLeft: 8 },
  title: {
    flexShrink: 1,
    fontFamily: ThemePalette.nexaBold,
    lineHeight: 24,
    textAlign: 'center',
    color: ThemePalette.defaultWhite,
  },
  detailTitle: {
    flexShrink: 1,
    marginTop: 5,
    marginBottom: 4,
    fontFamily: ThemePalette.nexaSemiBold,
    lineHeight: 24,
    letterSpacing: 2,
    color: ThemePalette.defaultWhite,
  },
  disabledTitle: { color: colors.neutral[300] },
  outlinedTitle: { color: colors.primary[300] },
}));

import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, type Palette, usePalette } from '../tokens';
import { Box, type BoxProps } from './Box';
import { Text } from './Text';

type Tone = 'dark' | 'light';

/** If several colours are set, the first of this list applies. */
const groups = ['primary', 'success', 'danger', 'warning', 'info', 'neutral'] as const;

type Group = (typeof groups)[number];

type Props = Partial<Record<Group, Tone>> &
  BoxProps & {
    label: string;
    /** Shows a close icon, which calls `onPress`. */
    showButton?: boolean;
    onPress?: () => void;
    containerStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
  };

export function Tag({
  label,
  primary,
  success,
  danger,
  warning,
  info,
  neutral,
  showButton = false,
  onPress,
  containerStyle,
  textStyle,
  ...rest
}: Props) {
  const styles = useStyles();
  const palette = usePalette();
  const tones = { primary, success, danger, warning, info, neutral };
  const group = groups.find((name) => tones[name]) ?? 'primary';
  const { background, text } =
    tones[group] === 'light'
      ? lightTag(palette)[group]
      : { background: palette[group][300], text: palette.white };

  return (
    <Box
      flexDirection="row"
      borderRadius={4}
      borderWidth={0}
      padding={0}
      boxStyles={[styles.tag, { backgroundColor: background }, containerStyle]}
      {...rest}
    >
      <Text typography="label" color={text} textStyles={textStyle} label={label} />
      {showButton && (
        <Touchable aria-label={texts.close} reach={12} onPress={onPress} style={styles.close}>
          <Icon name="close" size={18} color={text} />
        </Touchable>
      )}
    </Box>
  );
}

const lightTag = (colors: Palette): Record<Group, { background: string; text: string }> => ({
  primary: { background: colors.primary[200], text: colors.primary[300] },
  success: { background: colors.success[200], text: colors.success[500] },
  danger: { background: colors.danger[200], text: colors.danger[500] },
  warning: { background: colors.warning[200], text: colors.warning[500] },
  info: { background: colors.info[200], text: colors.info[400] },
  neutral: { background: colors.backgroundDisabled, text: colors.neutral[300] },
});

const useStyles = makePaletteStyles(() => ({
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 0,
  },
  close: { marginLeft: 8 },
}));

import type { ReactElement, ReactNode } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { Check, Dot } from '../drawings/ticks';
import { Tickable, useGlide } from '../shared';
import { makePaletteStyles, variables as packageVariables, type Variables } from '../tokens';
import { Box } from './Box';
import { KairuSvgImage } from './KairuSvgImage';
import { Text } from './Text';

type Props = {
  value?: boolean;
  setValue?: (value: boolean) => void;
  text?: ReactNode;
  /** Accessible name, if `text` does not provide one. */
  'aria-label'?: string;
  disabled?: boolean;
  /** Puts the checkbox into a frame of full width. */
  box?: boolean;
  /** Shows a dot instead of a check mark. */
  other?: boolean;
  /** A drawing before the text. */
  Icon?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  variables?: Variables;
};

export function KairuCheckbox({
  value = false,
  setValue,
  text,
  'aria-label': label,
  disabled = false,
  box = false,
  other = false,
  Icon,
  containerStyle,
  boxStyle,
  variables = packageVariables,
}: Props) {
  const styles = useStyles(variables);
  const { neutral200, neutral400, primary300, fontDisabled } = variables;
  const color = disabled ? neutral200 : primary300;
  // The ticked look fades in above the unticked one, because the native driver cannot animate colours.
  const opacity = useGlide(value ? 1 : 0, { ms: 200, easing: Easing.linear });

  const line = (
    <Tickable
      value={value}
      setValue={(isTicked) => setValue?.(isTicked)}
      disabled={disabled}
      aria-label={label}
      {...(box && { reach: FRAME_INSET })}
      style={[styles.line, containerStyle]}
    >
      <View style={[styles.square, { borderColor: color }, boxStyle]}>
        <Animated.View style={[styles.fill, { backgroundColor: color, opacity }]} />
        <View>{other ? <Dot /> : value && <Check />}</View>
      </View>
      {Icon && <KairuSvgImage svg={Icon} containerStyle={styles.icon} />}
      {typeof text === 'string' ? (
        <Text
          typography="label"
          color={disabled ? fontDisabled : neutral400}
          textStyles={styles.text}
          label={text}
        />
      ) : (
        text
      )}
    </Tickable>
  );
  if (!box) return line;
  return (
    <Box width="100%" borderWidth={1.5} padding={FRAME_INSET}>
      <Animated.View style={[styles.tickedFrame, { borderColor: color, opacity }]} />
      {line}
    </Box>
  );
}

const FRAME_INSET = 16;

/** Covers the parent and its border, which is as wide as `border`. */
const coverWithBorder = (border: number) => ({
  position: 'absolute' as const,
  top: -border,
  right: -border,
  bottom: -border,
  left: -border,
  pointerEvents: 'none' as const,
});

const useStyles = makePaletteStyles((_, { defaultWhite }) => ({
  line: { flexDirection: 'row', alignItems: 'center' },
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    marginRight: 8,
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: defaultWhite,
  },
  fill: { ...coverWithBorder(1), borderRadius: 4 },
  tickedFrame: { ...coverWithBorder(1.5), borderWidth: 1.5, borderRadius: 8 },
  icon: { marginLeft: 8, marginRight: 16 },
  text: { flexShrink: 1 },
}));

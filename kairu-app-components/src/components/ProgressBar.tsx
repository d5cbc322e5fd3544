/*
 * Draws a progress bar with an optional label above it and an optional back or close button to its
 * left. The progress may be a plain number or an animated value; both end up as a percentage width
 * of the fill inside the track. The component holds no state, and both icons share `callback`.
 */
import { Animated, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Touchable } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, variables as packageVariables, usePalette, type Variables } from '../tokens';
import { Text } from './Text';

type Props = {
  /** From 0 to 100. It sets the width, so an animated value cannot use the native driver. */
  progress?: number | Animated.Value;
  /**
   * Also names the bar for screen readers. An empty label draws no text, and the bar then gets the
   * general progress text as its name.
   */
  label?: string;
  labelPosition?: TextStyle['textAlign'];
  labelStyle?: StyleProp<TextStyle>;
  /**
   * Wins over `showX`: with both set, the back arrow and its label are used.
   */
  chevron?: boolean;
  /** Shows a close button, unless `chevron` is set. */
  showX?: boolean;
  iconsSize?: number;
  /** Called by the chevron or the close button. */
  callback?: () => void;
  height?: number;
  color?: string;
  /**
   * Colours the track behind the fill, while `containerStyle` goes to the outer view that also
   * holds the label.
   */
  containerColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  variables?: Variables;
};

export function ProgressBar({
  progress = 0,
  label,
  labelPosition = 'center',
  labelStyle,
  chevron = false,
  showX = false,
  iconsSize = 24,
  callback,
  height = 6,
  color,
  containerColor,
  containerStyle,
  variables = packageVariables,
}: Props) {
  const styles = useStyles(variables);
  const { neutral, secondary } = usePalette();
  // 40 becomes "40%", and an animated 40 maps to the same width. Numbers are not clamped, so 120
  // gives "120%", of which the track clips the excess.
  const width =
    typeof progress === 'number'
      ? (`${progress}%` as const)
      : progress.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] });

  // `aria-valuenow` is left out for an animated value, because its changes do not cause a render
  // that could update the number.
  return (
    <View style={[styles.container, containerStyle]}>
      {label ? (
        <Text label={label} textAlign={labelPosition} textStyles={[styles.label, labelStyle]} />
      ) : null}
      <View style={styles.line}>
        {(chevron || showX) && (
          <Touchable
            aria-label={chevron ? texts.back : texts.close}
            reach={8}
            onPress={callback}
            style={styles.icon}
          >
            <Icon name={chevron ? 'chevron-left' : 'close'} size={iconsSize} color={neutral[200]} />
          </Touchable>
        )}
        <View
          accessible
          role="progressbar"
          aria-label={label || texts.progress}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={typeof progress === 'number' ? progress : undefined}
          style={[styles.track, { height }, containerColor ? { backgroundColor: containerColor } : undefined]}
        >
          <Animated.View style={[styles.fill, { height, width, backgroundColor: color ?? secondary[300] }]} />
        </View>
      </View>
    </View>
  );
}

/**
 * The track takes the width left by the icon, and its hidden overflow keeps the fill inside the
 * rounded corners.
 */
const useStyles = makePaletteStyles(({ neutral }, { nexaRegular, backgroundDisabled }) => ({
  container: { width: '100%' },
  label: { fontFamily: nexaRegular, fontSize: 14, lineHeight: 22, color: neutral[300], marginBottom: 8 },
  line: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 4 },
  track: { flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: backgroundDisabled },
  fill: { borderRadius: 8 },
}));

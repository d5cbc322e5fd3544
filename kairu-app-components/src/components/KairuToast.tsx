import type { ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type TextStyle, useWindowDimensions } from 'react-native';
import { Icon } from '../drawings/Icon';
import { Sign } from '../drawings/Sign';
import { Touchable, useShowing } from '../shared';
import { texts } from '../texts';
import { makePaletteStyles, usePalette } from '../tokens';
import { KairuSvgImage } from './KairuSvgImage';
import { Space } from './Space';
import { Text } from './Text';

/** If several kinds are set, the first of this list applies. */
const kinds = ['danger', 'warning', 'success'] as const;

type Props = Partial<Record<(typeof kinds)[number], boolean>> & {
  visible?: boolean;
  label?: string;
  labelStyles?: StyleProp<TextStyle>;
  /** Time (ms) after which the toast closes automatically. Without it, the parent or the patient has to close it. */
  autoCloseDuration?: number;
  /** Called when the toast has to close. The parent then sets `visible` to false. */
  closeToast?: () => void;
  /** Shown after the label. */
  link?: ReactNode;
};

/** A short message at the top of its parent, which slides in from the right. */
export function KairuToast({
  visible = false,
  label = 'sucesso',
  labelStyles,
  autoCloseDuration,
  closeToast,
  link,
  ...flags
}: Props) {
  const styles = useStyles();
  const palette = usePalette();
  const { width } = useWindowDimensions();
  const { isPresent, progress, dismiss } = useShowing({
    isShown: visible,
    slideMs: 400,
    easing: Easing.linear,
    showingMs: autoCloseDuration,
    onEnd: closeToast,
  });
  const kind = kinds.find((each) => flags[each]);
  const color = kind ? palette[kind][500] : palette.white;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [width - EDGE, 0] });

  if (!isPresent) return null;
  return (
    <Animated.View
      role="alert"
      aria-live="polite"
      pointerEvents={visible ? 'auto' : 'none'}
      style={[
        styles.toast,
        kind && { borderWidth: 1, borderColor: palette[kind][300], backgroundColor: palette[kind][200] },
        { maxWidth: width - 2 * EDGE, opacity: progress, transform: [{ translateX }] },
      ]}
    >
      {kind && <KairuSvgImage svg={<Sign kind={kind} />} color={color} />}
      <Text
        typography="paragraphSmall"
        color={color}
        textStyles={[styles.label, labelStyles]}
        label={label}
      />
      {link && (
        <>
          {link}
          <Space size={24} />
        </>
      )}
      <Touchable aria-label={texts.close} reach={8} onPress={dismiss}>
        <Icon name="close" size={24} color={color} />
      </Touchable>
    </Animated.View>
  );
}

const EDGE = 16;

const useStyles = makePaletteStyles(() => ({
  toast: {
    position: 'absolute',
    top: EDGE,
    right: EDGE,
    zIndex: 9,
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderRadius: 8,
  },
  label: { flexShrink: 1, flexGrow: 1, marginLeft: 12, marginRight: 24 },
}));

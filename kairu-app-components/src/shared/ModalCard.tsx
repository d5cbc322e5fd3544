import { memo, type ReactNode, useEffect, useState } from 'react';
import {
  Modal,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

type ModalCardProps = {
  isVisible: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** The system's back button; without it only the card's own controls act. */
  onRequestClose?: () => void;
  /** Look of the card. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const SLIDE_MS = 300;

/** A card over the dimmed screen that slides in from below and out again. Long texts scroll inside it. */
export function ModalCard({ isVisible, label, onRequestClose, style, children }: ModalCardProps) {
  const [isMounted, setMounted] = useState(isVisible);
  if (isVisible && !isMounted) setMounted(true);

  const { height } = useWindowDimensions();
  const way = useSharedValue(0);
  const dim = useAnimatedStyle(() => ({ opacity: way.value }));
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - way.value) * height }] }));

  useEffect(() => {
    way.value = withTiming(isVisible ? 1 : 0, { duration: SLIDE_MS, easing: Easing.out(Easing.cubic) });
    if (isVisible) return;
    const gone = setTimeout(() => setMounted(false), SLIDE_MS);
    return () => clearTimeout(gone);
  }, [isVisible, way]);

  if (!isMounted) return null;
  return (
    <Modal
      visible
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      aria-label={label}
      onRequestClose={onRequestClose}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, dim]} />
      <Animated.View
        aria-hidden={!isVisible}
        pointerEvents={isVisible ? 'box-none' : 'none'}
        style={[styles.screen, slide]}
      >
        <ScrollView style={[styles.card, style]} bounces={false}>
          <KeptWhileLeaving isLeaving={!isVisible}>{children}</KeptWhileLeaving>
        </ScrollView>
      </Animated.View>
    </Modal>
  );
}

/** Callers clear their message as they close; the card must not go blank on its way out. */
const KeptWhileLeaving = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, next) => next.isLeaving,
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, .5)' },
  screen: { flex: 1, justifyContent: 'center' },
  card: { flexGrow: 0, flexShrink: 1 },
});

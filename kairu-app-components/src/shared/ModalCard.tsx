import { createContext, memo, type ReactNode, use } from 'react';
import {
  Animated,
  type ColorValue,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useWayIn } from './animation';
import { ModalLayer, useIsAboveLayer } from './ModalLayer';
import { useIsPastSecondTap } from './useIsPastSecondTap';
import { usePresence } from './usePresence';

type ModalCardProps = {
  isVisible: boolean;
  /** What a screen reader calls the dialog. */
  label?: string;
  /** The system's back button; without it only the card's own controls act. */
  onRequestClose?: () => void;
  /** A tap beside the card. */
  onPressBeside?: () => void;
  /** Look of the card. */
  style?: StyleProp<ViewStyle>;
  /** At the bottom it is a sheet on the screen's edge. */
  place?: 'center' | 'bottom';
  backdropColor?: ColorValue;
  slideMs?: number;
  /** False: the children scroll where they want to, and can keep something in sight. */
  scrolls?: boolean;
  children: ReactNode;
};

/** False in a card on its way out: whatever lies above it leaves as well. */
const StaysContext = createContext(true);

/** A card over the dimmed screen that slides in from below and out again. Long texts scroll inside it. */
export function ModalCard({
  isVisible: isWanted,
  label,
  onRequestClose,
  onPressBeside,
  style,
  place = 'center',
  backdropColor = 'rgba(0, 0, 0, .5)',
  slideMs = 300,
  scrolls = true,
  children,
}: ModalCardProps) {
  const isVisible = use(StaysContext) && isWanted;
  const isPresent = usePresence(isVisible, slideMs);
  const { height } = useWindowDimensions();
  const way = useWayIn(isVisible, slideMs);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const isReady = useIsPastSecondTap(isVisible);
  // Two dark grounds would be black.
  const ground = useIsAboveLayer() ? 'rgba(0, 0, 0, .3)' : backdropColor;

  if (!isPresent) return null;
  const Card = scrolls ? ScrollView : View;
  return (
    <ModalLayer label={label} onRequestClose={onRequestClose}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: ground, opacity: way }]} />
      <Animated.View
        aria-hidden={!isVisible}
        pointerEvents={isVisible && isReady ? 'box-none' : 'none'}
        style={[styles.screen, place === 'bottom' && styles.atBottom, { transform: [{ translateY }] }]}
      >
        {onPressBeside && (
          // Screen readers and keyboards have the card's own controls.
          <Pressable
            focusable={false}
            aria-hidden
            importantForAccessibility="no"
            accessible={false}
            onPress={onPressBeside}
            style={StyleSheet.absoluteFill}
          />
        )}
        <Card style={[styles.card, style]} bounces={false}>
          <StaysContext value={isVisible}>
            <KeptWhileLeaving isLeaving={!isVisible}>{children}</KeptWhileLeaving>
          </StaysContext>
        </Card>
      </Animated.View>
    </ModalLayer>
  );
}

/** Callers clear their message as they close; the card must not go blank on its way out. */
const KeptWhileLeaving = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, next) => next.isLeaving,
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center' },
  atBottom: { justifyContent: 'flex-end' },
  card: { flexGrow: 0, flexShrink: 1 },
});

import { Touchable } from 'kairu-app-components/shared';
import { type ReactNode, useRef, useState } from 'react';
import {
  Modal,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';
import { bubblePlace, edge, type Side } from './bubblePlace';

type Props = {
  /** The control that the bubble explains itself from. */
  children: ReactNode;
  /** What a screen reader calls the control, where it shows no text. */
  label?: string;
  text: string;
  width?: number;
  /** Where the bubble stands if there is room. */
  side?: Side;
  style?: StyleProp<ViewStyle>;
};

type Control = { x: number; y: number; width: number; height: number };

/** A control that explains something in a bubble beside it. Any tap closes the bubble. */
export function Tooltip({ children, label, text, width: wanted = 250, side: preferred, style }: Props) {
  const styles = useStyles();
  const window = useWindowDimensions();
  // Android measures from below the status bar, while the modal begins above it.
  const insets = useSafeAreaInsets();
  const offset = Platform.OS === 'android' ? insets.top : 0;
  const ref = useRef<View>(null);
  const [control, setControl] = useState<Control>();
  const [height, setHeight] = useState<number>();

  const open = () =>
    ref.current?.measureInWindow((x, y, ownWidth, ownHeight) =>
      setControl({ x, y: y + offset, width: ownWidth, height: ownHeight }),
    );
  const close = () => {
    setControl(undefined);
    setHeight(undefined);
  };

  const width = Math.min(wanted, window.width - 2 * edge);
  const middle = control ? control.x + control.width / 2 : 0;
  const left = Math.max(edge, Math.min(middle - width / 2, window.width - width - edge));
  const { top, side } = bubblePlace(control ?? { y: 0, height: 0 }, height ?? 0, window.height, preferred);
  return (
    <>
      <Touchable
        ref={ref}
        aria-label={label}
        aria-expanded={control !== undefined}
        reach={13}
        style={style}
        onPress={open}
      >
        {children}
      </Touchable>
      <Modal
        visible={control !== undefined}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        aria-label={text}
        onRequestClose={close}
      >
        <Pressable role="button" style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={close}>
          <View
            onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
            style={[
              styles.bubble,
              { width, left, top, maxHeight: window.height - 2 * edge },
              // Where it belongs is known once its text has been laid out.
              height === undefined && styles.unplaced,
            ]}
          >
            {side && (
              <View
                style={[
                  styles.arrow,
                  { left: middle - left - 6 },
                  side === 'below' ? styles.arrowUp : styles.arrowDown,
                ]}
              />
            )}
            <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
              <Text size="small" style={styles.text}>
                {text}
              </Text>
            </ScrollView>
          </View>
        </Pressable>
      </Modal>
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, .5)' },
  bubble: { position: 'absolute', borderRadius: 8, backgroundColor: colors.neutral[400] },
  unplaced: { opacity: 0 },
  arrow: {
    position: 'absolute',
    width: 12,
    height: 12,
    backgroundColor: colors.neutral[400],
    transform: [{ rotate: '45deg' }],
  },
  arrowUp: { top: -6 },
  arrowDown: { bottom: -6 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { padding: 16 },
  text: { textAlign: 'center', color: colors.common.white },
}));

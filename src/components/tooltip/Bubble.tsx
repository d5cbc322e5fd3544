import { useState } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';
import { bubblePlace, edge, type Side } from './bubblePlace';

/** Where the control stands in the window. */
export type Control = { x: number; y: number; width: number; height: number };

type Props = {
  /** Without one the bubble is closed. */
  control?: Control;
  text: string;
  width: number;
  side?: Side;
  onClose: () => void;
};

/** The explanation of a control, with an arrow that points at it. */
export function Bubble({ control, text, width: wanted, side: preferred, onClose }: Props) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const [height, setHeight] = useState<number>();

  const close = () => {
    onClose();
    setHeight(undefined);
  };

  const width = Math.min(wanted, window.width - 2 * edge);
  const middle = control ? control.x + control.width / 2 : 0;
  const left = Math.max(edge, Math.min(middle - width / 2, window.width - width - edge));
  const { top, side } = bubblePlace(control ?? { y: 0, height: 0 }, height ?? 0, window.height, preferred);
  return (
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

import { Touchable } from 'kairu-app-components/shared';
import { type ReactNode, useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { makeStyles } from '@/core/theme';
import { Text } from '../text/Text';

type Props = {
  /** The control that the bubble explains itself from. */
  children: ReactNode;
  /** What a screen reader calls the control, where it shows no text. */
  label?: string;
  text: string;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

const edge = 16;

/** A control that explains something in a bubble below it. Any tap closes the bubble. */
export function Tooltip({ children, label, text, width = 250, style }: Props) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const control = useRef<View>(null);
  const [place, setPlace] = useState<{ left: number; top: number; arrow: number }>();
  const close = () => setPlace(undefined);

  const open = () =>
    control.current?.measureInWindow((x, y, ownWidth, ownHeight) => {
      const middle = x + ownWidth / 2;
      const left = Math.max(edge, Math.min(middle - width / 2, window.width - width - edge));
      setPlace({ left, top: y + ownHeight + 10, arrow: middle - left - 6 });
    });

  return (
    <>
      <Touchable
        ref={control}
        aria-label={label}
        aria-expanded={place !== undefined}
        reach={10}
        style={style}
        onPress={open}
      >
        {children}
      </Touchable>
      <Modal
        visible={place !== undefined}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        aria-label={text}
        onRequestClose={close}
      >
        <Pressable role="button" style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={close}>
          <View style={[styles.bubble, { width, left: place?.left, top: place?.top }]}>
            <View style={[styles.arrow, { left: place?.arrow }]} />
            <Text size="small" style={styles.text}>
              {text}
            </Text>
          </View>
        </Pressable>
      </Modal>
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, .5)' },
  bubble: { position: 'absolute', padding: 16, borderRadius: 8, backgroundColor: colors.neutral[400] },
  arrow: {
    position: 'absolute',
    top: -6,
    width: 12,
    height: 12,
    backgroundColor: colors.neutral[400],
    transform: [{ rotate: '45deg' }],
  },
  text: { textAlign: 'center', color: colors.common.white },
}));

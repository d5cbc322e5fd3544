import { Modal, Platform, StyleSheet, View } from 'react-native';
import { useIsInFront } from '../page/useIsInFront';
import { BusySign } from './BusySign';
import type { LoaderSize } from './Loader';

type Props = { loading?: boolean; size?: LoaderSize; transparent?: boolean };

/** Covers the screen while an answer is on its way, so that the patient can't tap anything. */
export function OverlayLoader({ loading = false, size = 'lg', transparent = true }: Props) {
  // The modal would cover a call that rings on another screen.
  const isInFront = useIsInFront();
  if (Platform.OS === 'android') {
    return (
      <Modal
        visible={loading && isInFront}
        transparent
        animationType="fade"
        statusBarTranslucent
        navigationBarTranslucent
      >
        <View style={styles.fill}>
          <View style={[StyleSheet.absoluteFill, transparent ? styles.dimmed : styles.opaque]} />
          <BusySign size={size} />
        </View>
      </Modal>
    );
  }
  // Not a modal on iOS, which shows only one at a time: the message that follows the loader would not appear.
  if (!loading) return null;
  return (
    <View style={[StyleSheet.absoluteFill, styles.fill, styles.layer]}>
      <BusySign size={size} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dimmed: { backgroundColor: '#ddd', opacity: 0.5 },
  opaque: { backgroundColor: '#fff' },
  layer: { zIndex: 999, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});

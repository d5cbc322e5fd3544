import { Modal } from 'react-native';
import type { TopLayerProps } from './types';

/** Covers everything, including open messages. Only its own buttons close it. */
export const TopLayer = ({ isVisible, label, children }: TopLayerProps) => (
  <Modal
    visible={isVisible}
    animationType="slide"
    statusBarTranslucent
    navigationBarTranslucent
    aria-label={label}
    onRequestClose={() => {}}
  >
    {children}
  </Modal>
);

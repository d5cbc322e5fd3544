import { Modal } from 'react-native';
import type { TopLayerProps } from './types';

/** Lies over everything, open messages included, until its own controls close it. */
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

import { ModalCard } from 'kairu-app-components/shared';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ThemePalette } from '@/core/brand';

type Props = {
  isVisible: boolean;
  label: string;
  /** The system's back button; without it only the sheet's own controls act. */
  onRequestClose?: () => void;
  children: ReactNode;
};

/** Slides in from the bottom and leaves a part of the screen in sight. */
export function Sheet({ isVisible, label, onRequestClose, children }: Props) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <ModalCard
      isVisible={isVisible}
      label={label}
      onRequestClose={onRequestClose}
      place="bottom"
      backdropColor="#000000aa"
      slideMs={600}
      style={styles.sheet}
    >
      <View style={{ paddingBottom: insets?.bottom }}>{children}</View>
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '80%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: ThemePalette.defaultWhite,
  },
});

import { ModalCard } from 'kairu-app-components/shared';
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ThemePalette } from '@/core/brand';

type Props = { isVisible: boolean; label: string; children: ReactNode };

export function Sheet({ isVisible, label, children }: Props) {
  const insets = use(SafeAreaInsetsContext);
  return (
    <ModalCard
      isVisible={isVisible}
      label={label}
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
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: ThemePalette.defaultWhite },
});

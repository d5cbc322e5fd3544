import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** Cards side by side. The strip reaches to the edges of the screen, so that the next one looks in. */
export const CardStrip = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.strip}
    contentContainerStyle={styles.cards}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -16 },
  cards: { gap: 16, paddingHorizontal: 16 },
});

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

/** A horizontal list of cards. It reaches to the edges of the screen, so that a part of the next card is visible. */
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

import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { VersionInBody } from '@/components/version-footer/VersionFooter';

/** The frame of each tab in the details of an appointment. */
export const DetailsPage = ({ children }: { children: ReactNode }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    {children}
    <VersionInBody />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: 16,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
});

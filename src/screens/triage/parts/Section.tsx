import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';

/** The questions of a step that has fields. */
export const Sections = ({ children }: { children: ReactNode }) => (
  <View style={{ gap: 24 }}>{children}</View>
);

/** One of several questions of a step. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 12 }}>
    <Text role="heading" aria-level={2} face="bold" size="subtitle">
      {title}
    </Text>
    {children}
  </View>
);

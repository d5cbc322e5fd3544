import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '@/components/text/Text';

/** One of several questions of a step. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 12 }}>
    <Text role="heading" aria-level={2} face="bold" size="subtitle">
      {title}
    </Text>
    {children}
  </View>
);

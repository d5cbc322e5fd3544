import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { useColors } from '@/core/theme';

/** What a sentence is about: a part of a `Text`, with its face and size. */
export const Accent = ({ children }: { children: ReactNode }) => (
  <Text style={{ color: useColors().primary[300] }}>{children}</Text>
);

import { createElement, Fragment, type ReactNode } from 'react';
import { Text } from 'react-native';
import { useColors } from '@/core/theme';

/** What a sentence is about: a part of a `Text`, with its face and size. */
export const Accent = ({ children }: { children?: ReactNode }) => (
  <Text style={{ color: useColors().primary[300] }}>{children}</Text>
);

/** A sentence whose second, fourth … part is an `Accent`: `accented('Qual é o ', 'seu nome', '?')`. */
export const accented = (...parts: string[]) =>
  createElement(
    Fragment,
    null,
    ...parts.map((part, index) => (index % 2 ? createElement(Accent, null, part) : part)),
  );

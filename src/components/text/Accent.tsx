import { counted } from 'kairu-app-components/shared';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useColors } from '@/core/theme';

type Props = { onPress?: () => void; children: ReactNode };

/** Highlights a part of a `Text`, in the same face and size. With `onPress`, it is a link. */
export const Accent = ({ onPress, children }: Props) => (
  <Text
    role={onPress && 'link'}
    onPress={onPress && counted(onPress)}
    style={[{ color: useColors().primary[300] }, onPress && styles.link]}
  >
    {children}
  </Text>
);

/** A sentence in which every second part is an `Accent`: `accented(['Qual é o ', 'seu nome', '?'])`. */
export const accented = (parts: string[], onPress?: () => void) =>
  parts.map((part, index) =>
    index % 2 ? (
      <Accent key={part} onPress={onPress}>
        {part}
      </Accent>
    ) : (
      part
    ),
  );

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });

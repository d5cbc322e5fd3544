import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Text } from '../text/Text';

type Props = { heading?: ReactNode; text?: ReactNode };

/** The question of a screen, with an explanation below it. */
export const Question = ({ heading, text }: Props) => (
  <View style={{ gap: 8 }}>
    {heading && (
      <Text role="heading" aria-level={1} face="bold" size="heading">
        {heading}
      </Text>
    )}
    {text && <Text quiet>{text}</Text>}
  </View>
);

import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';

type Props = { title: string; children: (isOpen: boolean, close: () => void) => ReactNode };

/** A button that opens and closes a message. */
export function MessageOpener({ title, children }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Button title={title} size="sm" outline onPress={() => setIsOpen(!isOpen)} />
      {children(isOpen, () => setIsOpen(false))}
    </View>
  );
}

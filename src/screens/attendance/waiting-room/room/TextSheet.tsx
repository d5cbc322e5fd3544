import type { ReactElement, ReactNode } from 'react';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';

type Props = {
  isVisible: boolean;
  title?: string;
  /** Also the accessible name, if there is no title. */
  text: string;
  action: string;
  drawing?: ReactElement<DrawingProps>;
  onClose: () => void;
  /** Shown instead of `text`. */
  children?: ReactNode;
};

/** A message with a button that closes it. */
export const TextSheet = ({ isVisible, title, text, action, drawing, onClose, children }: Props) => (
  <Sheet
    isVisible={isVisible}
    title={title}
    label={title ?? text}
    onClose={onClose}
    footer={<Button title={action} onPress={onClose} fullWidth />}
  >
    {drawing && <ThemedSvgImage svg={drawing} containerStyle={{ alignSelf: 'center' }} />}
    {children ?? <Text>{text}</Text>}
  </Sheet>
);

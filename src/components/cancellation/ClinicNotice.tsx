import { useNavigation } from '@react-navigation/native';
import type { ReactElement, ReactNode } from 'react';
import { useEffect } from 'react';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { preventGoBack } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';

type Props = {
  isVisible: boolean;
  title: string;
  drawing: ReactElement<DrawingProps>;
  texts: string[];
  footer: ReactNode;
  onClose: () => void;
};

/**
 * A sheet about appointments that were cancelled or moved. While it is open, the patient can't go back
 * from the screen.
 */
export function ClinicNotice({ isVisible, title, drawing, texts, footer, onClose }: Props) {
  const navigation = useNavigation();
  useEffect(() => (isVisible ? preventGoBack(navigation) : undefined), [isVisible, navigation]);

  const [first, ...rest] = texts;
  return (
    <Sheet isVisible={isVisible} title={title} onClose={onClose} closesBy="cross" footer={footer}>
      {first && <Text>{first}</Text>}
      <ThemedSvgImage svg={drawing} containerStyle={{ alignSelf: 'center' }} />
      {rest.map((text) => (
        <Text key={text}>{text}</Text>
      ))}
    </Sheet>
  );
}

import type { ReactElement } from 'react';
import { View } from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';

export type InfoProps = { visible: boolean; setInvisible: () => void };

type Props = InfoProps & {
  title: string;
  text: string;
  /** Title of the only button, which closes the sheet. */
  button: string;
  drawing?: ReactElement<DrawingProps>;
};

/** A sheet that explains something. */
export const InfoSheet = ({ visible, setInvisible, title, text, button, drawing }: Props) => (
  <Sheet
    isVisible={visible}
    title={title}
    footer={<Button title={button} onPress={setInvisible} fullWidth />}
  >
    {drawing && (
      <View style={{ alignItems: 'center' }}>
        <ThemedSvgImage svg={drawing} />
      </View>
    )}
    <Text>{text}</Text>
  </Sheet>
);

import type { ReactElement, ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { ThemedSvgImage } from '@/core/theme';
import { Page } from './Page';
import { Reveal } from './Reveal';
import { useStepFrame } from './stepFrame';

type Props = {
  question: ReactNode;
  text?: string;
  drawing: ReactElement<DrawingProps>;
  /** Leaves no room for the drawing on low phones. */
  isLong?: boolean;
  /** Told below the drawing, where something has gone wrong. */
  notice?: ReactNode;
  children: ReactNode;
};

/** A step's question, answered with one of the buttons below. */
export function DrawnQuestion({ question, text, drawing, isLong = false, notice, children }: Props) {
  const hasRoom = useWindowDimensions().height >= 700;
  return (
    <Page {...useStepFrame()} heading={question} text={text} foot={children}>
      {(hasRoom || !(isLong || notice)) && (
        <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
          <ThemedSvgImage svg={drawing} />
        </View>
      )}
      <Reveal of={Boolean(notice)}>{notice}</Reveal>
    </Page>
  );
}

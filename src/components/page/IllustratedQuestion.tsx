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
  /** Set if question and text are long. Small phones then show no drawing. */
  isLong?: boolean;
  /** An error message below the drawing. Small phones show it instead of the drawing. */
  notice?: ReactNode;
  children: ReactNode;
};

/** A step with a question and a drawing. The children are the buttons to answer. */
export function IllustratedQuestion({ question, text, drawing, isLong = false, notice, children }: Props) {
  const hasSpace = useWindowDimensions().height >= 700;
  return (
    <Page {...useStepFrame()} heading={question} text={text} footer={children}>
      {(hasSpace || !(isLong || notice)) && (
        <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
          <ThemedSvgImage svg={drawing} />
        </View>
      )}
      <Reveal of={Boolean(notice)}>{notice}</Reveal>
    </Page>
  );
}

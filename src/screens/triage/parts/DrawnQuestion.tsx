import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import type { DrawingProps } from '@/assets/kit/Canvas';
import { Page } from '@/components/page/Page';
import { useStepFrame } from '@/components/page/stepFrame';
import { ThemedSvgImage } from '@/core/theme';

type Props = { question: string; drawing: ReactElement<DrawingProps>; children: ReactNode };

/** A step's first question, answered with one of the buttons below. */
export const DrawnQuestion = ({ question, drawing, children }: Props) => (
  <Page {...useStepFrame()} heading={question} foot={children}>
    <View style={{ flexGrow: 1, alignItems: 'center', justifyContent: 'center' }}>
      <ThemedSvgImage svg={drawing} />
    </View>
  </Page>
);

import { useState } from 'react';
import { Star } from '@/assets/kit/Star';
import { Counter } from '@/components/counter/Counter';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { RatingComponent } from '@/components/rating-component/RatingComponent';
import { Textbox } from '@/components/textbox/Textbox';
import { theme } from '@/core/theme';
import type { Group } from '../types';

const { neutral, warning } = theme.colors;
const doNothing = () => {};

export const appSteps: Group = {
  name: 'ProgressStatus',
  about: 'Shows how far the patient is in a flow of several screens.',
  examples: [
    {
      state: 'step, totalSteps, chevron',
      isWide: true,
      sample: <ProgressStatus step={3} totalSteps={12} progress="25%" chevron goBackFunction={doNothing} />,
    },
    {
      state: 'label',
      isWide: true,
      sample: <ProgressStatus label="Pergunta" step={4} totalSteps={4} progress="100%" />,
    },
    {
      state: 'label, leftText, chevron',
      isWide: true,
      sample: (
        <ProgressStatus label="2/6" leftText="Sintomas" progress="33.3%" chevron goBackFunction={doNothing} />
      ),
    },
    {
      state: 'percentage',
      isWide: true,
      sample: <ProgressStatus percentage step={16.67} progress="16.67%" chevron goBackFunction={doNothing} />,
    },
  ],
};

function CounterExample() {
  const [value, setValue] = useState(1);
  return <Counter value={value} onValueChange={setValue} />;
}

export const appCounters: Group = {
  name: 'Counter',
  about: 'A number with buttons that increase and decrease it by one.',
  examples: [
    { state: 'value 1', sample: <CounterExample /> },
    { state: 'disabled', sample: <Counter value={0} onValueChange={doNothing} disabled /> },
  ],
};

export const appRatings: Group = {
  name: 'RatingComponent',
  about: 'A rating in stars. The patient taps a star or slides a finger across them.',
  examples: [
    { state: 'plain', sample: <RatingComponent /> },
    {
      state: 'CustomActiveComponent, CustomInactiveComponent, initialValue 0',
      isWide: true,
      sample: (
        <RatingComponent
          initialValue={0}
          distance={5}
          CustomActiveComponent={<Star height={40} fill={warning[300]} />}
          CustomInactiveComponent={<Star height={40} stroke={neutral[200]} />}
        />
      ),
    },
    {
      state: 'CustomRatingComponent, starCount 3',
      isWide: true,
      sample: (
        <RatingComponent
          starCount={3}
          initialValue={2}
          fillColorActive={warning[300]}
          fillColorInactive={neutral[100]}
          CustomRatingComponent={<Star height={24} />}
        />
      ),
    },
  ],
};

export const appTextboxes: Group = {
  name: 'Textbox',
  about: 'A text field of several lines, for a comment.',
  examples: [
    {
      state: 'plain',
      isWide: true,
      sample: <Textbox placeholder="Deixar comentário (opcional)" onChangeValue={doNothing} />,
    },
    {
      state: 'numberOfLines 6, maxLength 500',
      isWide: true,
      sample: <Textbox placeholder="Motivo" numberOfLines={6} maxLength={500} onChangeValue={doNothing} />,
    },
    {
      state: 'small',
      isWide: true,
      sample: <Textbox placeholder="Apelido" small onChangeValue={doNothing} />,
    },
  ],
};

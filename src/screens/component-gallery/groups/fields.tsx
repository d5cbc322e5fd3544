/*
 * Fills three gallery groups with samples of a rating, a text area and a switch. Samples that
 * should react go through a small component which keeps the current value in `useState` and hands
 * it back with the setter; the disabled rating and switch take fixed props instead. Each mounted
 * sample has its own state, so a change in one leaves the others alone. The groups are built when
 * the module loads and can refer to the components below them because function declarations are
 * hoisted.
 */
import { KairuRating, Switch, Text, TextArea } from 'kairu-app-components';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Group } from '../types';

export const ratings: Group = {
  name: 'KairuRating',
  about: 'Shows a rating in stars, or lets the patient give one with a tap or a slide.',
  examples: [
    { state: 'disabled, initialValue 0', sample: <KairuRating disabled customHeight={20} distance={2} /> },
    {
      state: 'disabled, initialValue 4',
      sample: <KairuRating disabled initialValue={4} customHeight={20} distance={2} />,
    },
    { state: 'interactive', isWide: true, sample: <RatingExample /> },
  ],
};

function RatingExample() {
  // 0 means that there is no rating yet. It is falsy, so the text shows the prompt; after a rating
  // of 3 it reads "3 de 5".
  const [stars, setStars] = useState(0);
  return (
    <>
      <KairuRating customHeight={40} onChangeValue={setStars} />
      <Text typography="microCopy" label={stars ? `${stars} de 5` : 'Toque para avaliar'} />
    </>
  );
}

export const textAreas: Group = {
  name: 'TextArea',
  about: 'A text field of several lines.',
  examples: [
    { state: 'empty', isWide: true, sample: <TextAreaExample placeholder="O que você sente?" /> },
    {
      state: 'filled',
      isWide: true,
      sample: <TextAreaExample placeholder="O que você sente?" value="Dor de cabeça há dois dias." />,
    },
    {
      state: 'error, errorMessage',
      isWide: true,
      sample: <TextAreaExample placeholder="Motivo" value="Oi" error errorMessage="Conte um pouco mais" />,
    },
    {
      state: 'disabled',
      isWide: true,
      sample: <TextAreaExample placeholder="Observações" value="Sem alergias" disabled />,
    },
    { state: 'small', isWide: true, sample: <TextAreaExample placeholder="Apelido" small /> },
  ],
};

/**
 * `value` is only the first text: `useState` reads it on the first mount and ignores later changes
 * of the prop. The state and its setter come after the spread, so a sample can't replace them by
 * accident.
 */
function TextAreaExample({ value: first = '', ...props }: ComponentProps<typeof TextArea>) {
  const [value, setValue] = useState(first);
  return (
    <View style={{ paddingTop: 12 }}>
      <TextArea {...props} value={value} onChangeValue={setValue} />
    </View>
  );
}

export const switches: Group = {
  name: 'Switch',
  about: 'A setting that is on or off.',
  examples: [
    { state: 'off', sample: <SwitchExample isOnAtFirst={false} /> },
    { state: 'on', sample: <SwitchExample isOnAtFirst /> },
    { state: 'disabled', sample: <Switch label="Lembretes" value disabled /> },
  ],
};

function SwitchExample({ isOnAtFirst }: { isOnAtFirst: boolean }) {
  const [isOn, setOn] = useState(isOnAtFirst);
  return <Switch label="Lembretes" value={isOn} onValueChange={setOn} />;
}

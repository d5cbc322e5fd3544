/*
 * Shows radio buttons, checkboxes and chips that really respond. The library components are
 * controlled, so each has a small wrapper that keeps the choice in state, seeds it from the
 * example's props and passes the setter back. After mounting, only the state counts, and a changed
 * starting value would be ignored.
 */
import { Chip, KairuCheckbox, KairuRadioButton } from 'kairu-app-components';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Group } from '../types';
import { Heart } from './drawings';

const periods = [
  { label: 'Pela manhã', value: 'morning' },
  { label: 'À tarde', value: 'afternoon' },
  { label: 'À noite', value: 'evening' },
];

type Period = (typeof periods)[number];

/**
 * first is optional, and leaving it out gives the state with nothing chosen. The remaining props
 * can only be row, disabled and space, so spreading them last can't replace the selection.
 */
function RadioExample({
  first,
  ...props
}: {
  first?: Period;
  row?: boolean;
  disabled?: boolean;
  space?: number;
}) {
  const [period, setPeriod] = useState(first);
  return (
    <KairuRadioButton
      aria-label="Quando?"
      data={periods}
      selectedRadio={period}
      setSelectedRadio={setPeriod}
      {...props}
    />
  );
}

/**
 * The starting choices are taken from periods itself, so they are the very objects in data and
 * match whether compared by reference or by value. periods[1] is "À tarde".
 */
export const kairuRadios: Group = {
  name: 'KairuRadioButton',
  about: 'One of a few options. The parent stores the choice.',
  examples: [
    { state: 'nothing chosen', sample: <RadioExample /> },
    { state: 'selectedRadio, disabled', sample: <RadioExample first={periods[1]} disabled /> },
    { state: 'row, space 24', isWide: true, sample: <RadioExample first={periods[0]} row space={24} /> },
  ],
};

type CheckboxProps = ComponentProps<typeof KairuCheckbox>;

/**
 * The value prop is renamed to first and defaults to false, so the unticked samples start with a
 * real boolean. The state is passed after the spread and therefore wins over a value or setValue
 * in props.
 */
function CheckboxExample({ value: first = false, ...props }: CheckboxProps) {
  const [value, setValue] = useState(first);
  return <KairuCheckbox {...props} value={value} setValue={setValue} />;
}

/**
 * Each key doubles as the label of its example, and the examples appear in the order written here.
 * A key that looks like a whole number would break that order, since JavaScript lists such keys
 * first.
 */
const checkboxes: Record<string, CheckboxProps> = {
  unticked: { text: 'Quero receber lembretes' },
  'value true': { text: 'Quero receber lembretes', value: true },
  disabled: { text: 'Quero receber lembretes', disabled: true },
  'value true, disabled': { text: 'Quero receber lembretes', value: true, disabled: true },
  'other, Icon': { text: 'Guardar nos favoritos', value: true, other: true, Icon: <Heart /> },
  box: { text: 'Aceito que a clínica veja os meus exames', box: true },
  'box, value true, disabled': { text: 'Aceito os termos de uso', box: true, value: true, disabled: true },
};

export const kairuCheckboxes: Group = {
  name: 'KairuCheckbox',
  about: 'A checkbox with a text, with or without a frame.',
  examples: Object.entries(checkboxes).map(([state, props]) => ({
    state,
    isWide: true,
    sample: <CheckboxExample {...props} />,
  })),
};

/**
 * Works like CheckboxExample, except that Chip reports a press through callback without a new
 * value being used, so the wrapper flips its own state.
 */
function ChipExample({ checked: first = false, ...props }: ComponentProps<typeof Chip>) {
  const [isChecked, setIsChecked] = useState(first);
  return (
    <View>
      <Chip {...props} checked={isChecked} callback={() => setIsChecked(!isChecked)} />
    </View>
  );
}

/**
 * The last sample joins a label of several words with both side buttons, the case where the text
 * has the least room.
 */
export const chips: Group = {
  name: 'Chip',
  about: 'A short option to select. It may have buttons of its own.',
  examples: [
    { state: 'unchecked', sample: <ChipExample label="Dipirona" /> },
    { state: 'checked', sample: <ChipExample label="Dipirona" checked /> },
    { state: 'withBackground', sample: <ChipExample label="Dipirona" checked withBackground /> },
    { state: 'disabled', sample: <ChipExample label="Dipirona" checked disabled /> },
    { state: 'leftButton', sample: <ChipExample label="Losartana" checked leftButton /> },
    { state: 'rightButton', sample: <ChipExample label="Losartana" rightButton /> },
    {
      state: 'both buttons, a long label',
      isWide: true,
      sample: (
        <ChipExample
          label="Amoxicilina com clavulanato de potássio, 875 mg, de 12 em 12 horas"
          checked
          withBackground
          leftButton
          rightButton
        />
      ),
    },
  ],
};

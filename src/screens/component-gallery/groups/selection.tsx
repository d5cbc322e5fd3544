/*
 * Shows the app's picker, checkbox, consent line and radio buttons. Records map captions to props,
 * and the groups at the end turn them into samples. Picker, checkbox and consent get their value
 * from a wrapper with state, while a radio button is given only its starting answer and a handler.
 * The records must stand above the groups, because they are constants that the groups read while
 * the module loads.
 */
import { type ComponentProps, useState } from 'react';
import { Checkbox } from '@/components/selection/Checkbox';
import { Consent } from '@/components/selection/Consent';
import { Picker } from '@/components/selection/Picker';
import { RadioButton } from '@/components/selection/RadioButton';
import { Text } from '@/components/text/Text';
import { theme } from '@/core/theme';
import type { Group } from '../types';

/**
 * The value is built from the position and differs from the label: "Bahia" has index 4 and so the
 * value "state4", which one of the pickers below starts with. A change in the order makes that
 * sample show another state.
 */
const states = ['Acre', 'Alagoas', 'Amapá', 'Amazonas', 'Bahia', 'Ceará', 'Distrito Federal', 'Goiás'].map(
  (label, index) => ({ label, value: `state${index}` }),
);

/**
 * A missing value becomes `null`, the picker's form of no choice. `label` and `options` can be
 * replaced through the props; the value and its handler come last and stay under the control of
 * the state.
 */
function PickerExample({ value: initial, ...rest }: Partial<ComponentProps<typeof Picker>>) {
  const [value, setValue] = useState(initial ?? null);
  return <Picker label="Estado" options={states} {...rest} value={value} onValueSelected={setValue} />;
}

const pickers: Record<string, Partial<ComponentProps<typeof Picker>>> = {
  'value null': {},
  'value, fromTriage': { value: 'state4', fromTriage: true },
  'isValid false, errorMessage': { isValid: false, errorMessage: 'Selecione o estado' },
};

/**
 * `Extract` keeps the variant of the props in which `text` is a string. `value` and `setValue` are
 * then left out, because the wrapper supplies them.
 */
type CheckboxProps = Omit<Extract<ComponentProps<typeof Checkbox>, { text: string }>, 'value' | 'setValue'>;

/**
 * `value` comes back here as an optional prop that only sets the first state; without it the box
 * starts unchecked.
 */
function CheckboxExample({ value: initial = false, ...rest }: CheckboxProps & { value?: boolean }) {
  const [value, setValue] = useState(initial);
  return <Checkbox {...rest} value={value} setValue={setValue} />;
}

/**
 * Has a wrapper of its own because `Consent` takes its sentence in parts instead of one `text`.
 * `onLink` is empty, so the link leaves the gallery where it is.
 */
function ConsentExample() {
  const [value, setValue] = useState(false);
  return (
    <Consent
      sentence={['Li e aceito a ', 'política de privacidade', '.']}
      onLink={() => {}}
      value={value}
      setValue={setValue}
    />
  );
}

/**
 * The disabled entry is checked, so the sample can show that the tick stays hidden in that state.
 * The entry that isn't editable is checked as well, which lets the two be compared.
 */
const checkboxes: Record<string, CheckboxProps & { value?: boolean }> = {
  text: { text: 'Li e aceito a política de privacidade' },
  value: { text: 'Não sei o nome da minha mãe', value: true },
  disabled: { text: 'Não sou um robô', value: true, disabled: true },
  'editable false': { text: 'Aceito os termos', value: true, editable: false },
  'box, rightComponent': {
    text: 'Aceito participar da pesquisa',
    box: true,
    value: true,
    rightComponent: <Text size="caption">5 min</Text>,
  },
};

const answers = [
  { label: 'Sim', value: 'yes' },
  { label: 'Não', value: 'no' },
  { label: 'Não sei', value: 'unknown' },
];

/**
 * The empty entry shows the defaults alone. The colour is read from the theme once, when the
 * module loads.
 */
const radios: Record<string, Partial<ComponentProps<typeof RadioButton>>> = {
  data: {},
  'unstyled, initial': { unstyled: true, initial: 2, boxStyle: { marginBottom: 16 } },
  'disabled, initial, color': { disabled: true, initial: 2, color: theme.colors.primary[300] },
};

/**
 * Receives the chosen radio answer and drops it. Nothing is passed back as a value, so the sample
 * needs no wrapper with state.
 */
const doNothing = () => {};

export const appPickers: Group = {
  name: 'Picker',
  about: 'One choice from a list that opens from below.',
  examples: Object.entries(pickers).map(([state, props]) => ({
    state,
    isWide: true,
    sample: <PickerExample {...props} />,
  })),
};

export const appCheckboxes: Group = {
  name: 'Checkbox',
  about: 'A tap anywhere on the line works. A disabled checkbox shows no tick.',
  examples: [
    ...Object.entries(checkboxes).map(([state, props]) => ({
      state,
      isWide: true,
      sample: <CheckboxExample {...props} />,
    })),
    { state: 'Consent, with a link', isWide: true, sample: <ConsentExample /> },
  ],
};

/**
 * The caption is repeated in the label, for example "Tem alergias? (data)", so each set of answers
 * has a different question. The spread comes last and lets an entry replace any of the defaults.
 */
export const appRadios: Group = {
  name: 'RadioButton',
  about: 'One of a few answers. If it is disabled, it shows the answer that was given.',
  examples: Object.entries(radios).map(([state, props]) => ({
    state,
    isWide: true,
    sample: (
      <RadioButton label={`Tem alergias? (${state})`} data={answers} selectedRadio={doNothing} {...props} />
    ),
  })),
};

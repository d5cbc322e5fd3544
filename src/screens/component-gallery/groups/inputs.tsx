/*
 * Shows text fields, search boxes and dropdowns in three groups. For the fields and the dropdowns,
 * a record maps a caption to props, and `Object.entries` turns each entry into a wide sample; the
 * search boxes are listed by hand. The wrapper components hold the typed or chosen value and pass
 * it back down, so a value given from outside is only the starting point.
 */
import { Dropdown, KairuInput, SearchBox, Text } from 'kairu-app-components';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import type { Group } from '../types';
import { Heart } from './drawings';

type InputProps = ComponentProps<typeof KairuInput>;

/**
 * The entry with `value: '1234'` starts with that text and then follows the typing. An entry
 * without a value starts with an empty string. `value` and `onChangeText` stand after the spread,
 * so the state has the last word.
 */
function InputExample({ value: first = '', ...props }: InputProps) {
  const [value, setValue] = useState(first);
  return (
    <View style={{ paddingTop: 12 }}>
      <KairuInput {...props} value={value} onChangeText={setValue} />
    </View>
  );
}

/**
 * Encoding is needed because the markup holds characters that have a meaning of their own in a URL
 * or may not stand in it, such as `<`, which becomes `%3C`. The icon loads without a server.
 */
const calendar = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path d="M3 5h18v4H3zM3 11h18v10H3z"/></svg>',
)}`;

/**
 * Each key is shown as the caption, so it names the props that matter in that entry. One entry
 * passes `icon` and `rightComponent` together, to let the sample show what the field does with
 * both.
 */
const inputs: Record<string, InputProps> = {
  'label, placeholder': { label: 'Nome completo', placeholder: 'Como está no documento' },
  'maskType cpf': { label: 'CPF', maskType: 'cpf', value: '1234' },
  'maskType phone': { label: 'Celular', maskType: 'phone' },
  isMultipleMask: { label: 'CPF ou e-mail', isMultipleMask: true },
  required: { label: 'Nome da mãe', required: true },
  'isValid false, errorMessage': {
    label: 'E-mail',
    maskType: 'email',
    value: 'ana@',
    isValid: false,
    errorMessage: 'Falta o fim do endereço',
  },
  success: { label: 'Cupom', value: 'SAUDE10', success: true },
  disabled: { label: 'Clínica', value: 'Clínica Horizonte', disabled: true },
  password: { label: 'Senha', password: true, value: 'saude123' },
  'password, passwordStrength weak': {
    label: 'Nova senha',
    password: true,
    value: 'saude',
    passwordStrength: 'weak',
  },
  'passwordStrength medium': { label: 'Nova senha', value: 'saude123', passwordStrength: 'medium' },
  'passwordStrength strong': { label: 'Nova senha', value: 'Saude-123-luz', passwordStrength: 'strong' },
  'passwordStrength none': { label: 'Nova senha', passwordStrength: 'none' },
  'icon, instead of the rightComponent': {
    label: 'Nascimento',
    maskType: 'date',
    icon: { uri: calendar },
    iconLabel: 'Abrir o calendário',
    rightComponent: <Heart />,
  },
  'showCountdown, leftComponent, rightComponent': {
    label: 'Apelido',
    showCountdown: true,
    maxLength: 20,
    countdownLabel: 'restantes',
    leftComponent: <Heart />,
    rightComponent: <Text typography="microCopy" textStyles={{ padding: 12 }} label="opcional" />,
  },
};

export const kairuInputs: Group = {
  name: 'KairuInput',
  about: 'A text field of one line. Formats the typed text, for example as a phone number.',
  examples: Object.entries(inputs).map(([state, props]) => ({
    state,
    isWide: true,
    sample: <InputExample {...props} />,
  })),
};

/**
 * Wraps each name as `{ value }`, the shape that the search box gets for its suggestions and its
 * chosen entry. The order matters: a sample picks `specialties[2]`, which is "Dermatologia", so a
 * new name before it would change that sample.
 */
const specialties = [
  'Cardiologia',
  'Clínica geral',
  'Dermatologia',
  'Endocrinologia',
  'Gastroenterologia',
  'Ginecologia',
  'Neurologia',
  'Nutrição',
  'Oftalmologia',
  'Ortopedia',
  'Pediatria',
  'Psicologia',
  'Psiquiatria',
  'Urologia',
].map((value) => ({ value }));

/**
 * The filtering happens here on each render, and the search box only receives the result. Both
 * sides are put in lower case, so "PSI" leaves "Psicologia" and "Psiquiatria", and an empty text
 * leaves all 14 names. Accents count as part of a letter. The defaults for `label` and
 * `placeholder` come before the spread and can be replaced; the state comes after it and can't.
 */
function SearchBoxExample({ selectedFilter, ...props }: ComponentProps<typeof SearchBox>) {
  const [text, setText] = useState('');
  // `undefined` means that nothing is chosen, which is how the samples without `selectedFilter`
  // start.
  const [chosen, setChosen] = useState(selectedFilter);
  return (
    <View style={{ paddingTop: 12 }}>
      <SearchBox
        label="Especialidade"
        placeholder="Qual especialidade?"
        {...props}
        value={text}
        onChangeText={setText}
        filteredData={specialties.filter(({ value }) => value.toLowerCase().includes(text.toLowerCase()))}
        selectedFilter={chosen}
        onSelectFilter={setChosen}
        unSelectFilter={() => {
          // Both states are reset together. If the text stayed, the list would still be narrowed
          // by the old search after the choice is gone.
          setChosen(undefined);
          setText('');
        }}
      />
    </View>
  );
}

/**
 * Keeps only the typed text. An amount has no list to suggest from, so no data and no filter are
 * passed.
 */
function CurrencyExample() {
  const [text, setText] = useState('');
  return (
    <SearchBox
      placeholder="Até quanto?"
      maskType="currency"
      currency="R$ "
      value={text}
      onChangeText={setText}
    />
  );
}

export const searchBoxes: Group = {
  name: 'SearchBox',
  about: 'Suggests entries while the patient types, and shows the chosen one as a chip.',
  examples: [
    { state: 'selectedFilter', isWide: true, sample: <SearchBoxExample selectedFilter={specialties[2]} /> },
    { state: 'maskType currency', isWide: true, sample: <CurrencyExample /> },
    { state: 'disabled', isWide: true, sample: <SearchBoxExample disabled /> },
    {
      state: 'showLabel, required',
      isWide: true,
      // Leaves space for the suggestions.
      sample: (
        <View style={{ height: 360 }}>
          <SearchBoxExample showLabel required />
        </View>
      ),
    },
  ],
};

/**
 * Label and value are the same string, so a sample can choose a state by its name, as `value:
 * 'Bahia'` does.
 */
const states = ['Acre', 'Alagoas', 'Amapá', 'Amazonas', 'Bahia', 'Ceará', 'Distrito Federal', 'Goiás'].map(
  (label) => ({ label, value: label }),
);

/**
 * `Dropdown<string>` fixes the type parameter of the generic component, so the props know that a
 * value is a string. `null` stands for no choice. `options` and `label` can be replaced by a
 * sample, but the value and its handler can't.
 */
function DropdownExample({ value: first = null, ...props }: ComponentProps<typeof Dropdown<string>>) {
  const [value, setValue] = useState(first);
  return (
    <View style={{ paddingTop: 12 }}>
      <Dropdown options={states} label="Estado" {...props} value={value} onValueSelected={setValue} />
    </View>
  );
}

/**
 * A `value` here must be one of the values in `states`. The empty entry falls back to `null` and
 * so starts without a choice.
 */
const dropdowns: Record<string, ComponentProps<typeof Dropdown<string>>> = {
  'nothing chosen': {},
  value: { value: 'Bahia' },
  'error, errorMessage': { error: true, errorMessage: 'Escolha o estado', placeholder: 'Onde você mora?' },
  'value, disabled': { value: 'Bahia', disabled: true },
};

export const kairuDropdowns: Group = {
  name: 'Dropdown',
  about: 'One choice from a list.',
  examples: Object.entries(dropdowns).map(([state, props]) => ({
    state,
    isWide: true,
    sample: <DropdownExample {...props} />,
  })),
};

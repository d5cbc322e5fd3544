import { type ComponentProps, useState } from 'react';
import { Inputfield } from '@/components/inputfield/Inputfield';
import type { Group } from '../types';

type Props = Omit<ComponentProps<typeof Inputfield>, 'icon' | 'handlePress' | 'iconLabel'>;

function InputfieldExample({ value: initial = '', ...rest }: Props) {
  const [value, setValue] = useState(initial);
  return <Inputfield {...rest} value={value} onChangeText={setValue} />;
}

const fields: Record<string, Props> = {
  'isMultipleMask, placeholder': { label: 'CPF ou e-mail', placeholder: 'Digite aqui', isMultipleMask: true },
  password: { label: 'Senha', value: 'segredo', password: true },
  'maskType phone': { label: 'Telefone', value: '11987654321', maskType: 'phone' },
  'maskType cpf, required': { label: 'CPF', maskType: 'cpf', required: true },
  'isValid false, errorMessage': {
    label: 'E-mail',
    value: 'ana@',
    maskType: 'email',
    isValid: false,
    errorMessage: 'E-mail inválido',
  },
  success: { label: 'CEP', value: '01310100', maskType: 'cep', success: true },
  disabled: { label: 'Data de nascimento', value: '24121980', maskType: 'date', disabled: true },
};

export const appFields: Group = {
  name: 'Inputfield',
  about: 'A text field. Formats the typed text, for example as a phone number, and keeps the caret in place.',
  examples: Object.entries(fields).map(([state, props]) => ({
    state,
    isWide: true,
    sample: <InputfieldExample {...props} />,
  })),
};

import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { InputHandle } from '@/components/inputfield/Inputfield';
import type { Field } from './recordForm';

/** The return key of the keyboard moves down each of these lists. */
const returnKeyOrder: Field[][] = [
  ['nomeSocial', 'nomeMae'],
  [
    'passaporte',
    'dataEmissaoPassaporte',
    'dataVencimentoPassaporte',
    'rg',
    'dataEmissaoRG',
    'orgaoEmissorRG',
  ],
  [
    'municipioNascimento',
    'cns',
    'numeroCarteiraConvenio',
    'cep',
    'endereco',
    'numeroLogradouro',
    'complemento',
    'bairro',
    'cidade',
  ],
];

function fieldAfter(field: Field) {
  const chain = returnKeyOrder.find((fields) => fields.includes(field)) ?? [];
  return chain[chain.indexOf(field) + 1];
}

/** Moves the patient from field to field, and back to one that has an error. */
export function useFieldOrder() {
  const inputs = useRef<Partial<Record<Field, InputHandle | null>>>({});
  const tops = useRef<Partial<Record<Field | 'form', number>>>({});

  const trackPosition = (name: Field | 'form') => ({
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      tops.current[name] = nativeEvent.layout.y;
    },
  });

  return {
    /** Remembers the position of a field, or of the whole form. Returns the props for the view around it. */
    trackPosition,
    /** The props for an `Inputfield` whose return key leads to the next field. */
    returnKeyProps(field: Field) {
      const next = fieldAfter(field);
      return {
        ref(handle: InputHandle | null) {
          inputs.current[field] = handle;
        },
        returnKeyType: next ? 'next' : 'done',
        submitBehavior: next ? 'submit' : 'blurAndSubmit',
        onSubmitEditing: () => next && inputs.current[next]?.focus(),
      } as const;
    },
    /** Scrolls to the first of these fields. */
    scrollToFirst(fields: Field[], page: ScrollView | null) {
      const positions = fields.flatMap((field) => tops.current[field] ?? []);
      if (positions.length) page?.scrollTo({ y: (tops.current.form ?? 0) + Math.min(...positions) - 24 });
    },
  };
}

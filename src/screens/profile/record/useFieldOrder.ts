import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { InputHandle } from '@/components/inputfield/Inputfield';
import type { Field } from './recordForm';

/** Where the keyboard's return key leads: down each of these lists. */
const chains: Field[][] = [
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
  const chain = chains.find((fields) => fields.includes(field)) ?? [];
  return chain[chain.indexOf(field) + 1];
}

/** Leads her from field to field, and back to one that she has to correct. */
export function useFieldOrder() {
  const inputs = useRef<Partial<Record<Field, InputHandle | null>>>({});
  const tops = useRef<Partial<Record<Field | 'form', number>>>({});

  const noteTop = (name: Field | 'form') => ({
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      tops.current[name] = nativeEvent.layout.y;
    },
  });

  return {
    /** For the view around a field, and for the one around them all. */
    noteTop,
    /** For an `Inputfield`. */
    inChain(field: Field) {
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
    /** The first of some fields comes into sight. */
    show(fields: Field[], page: ScrollView | null) {
      const places = fields.flatMap((field) => tops.current[field] ?? []);
      if (places.length) page?.scrollTo({ y: (tops.current.form ?? 0) + Math.min(...places) - 24 });
    },
  };
}

import { useRef, useState } from 'react';
import { findPostalAddress, type PostalAddress } from '@/core/api/postalCode';
import { digitsOf } from '@/core/format/digitsOf';
import { plainText } from '@/core/format/plainText';
import { newestRun } from '@/flows/loading/newestRun';
import type { Field, RecordForm } from './recordForm';
import { isPostalCode } from './recordRules';

/**
 * The fields that a postal code changes. A field that the service leaves empty stays as it is, unless the city changes:
 * the street and the district of the former city are wrong in the new one.
 */
function fieldsOf(place: PostalAddress, formerCity: string): Partial<RecordForm> {
  const { logradouro, complemento, bairro, localidade, uf } = place;
  const found = {
    endereco: logradouro,
    complemento,
    bairro,
    cidade: localidade,
    uf: uf?.toLowerCase(),
  };
  const hasMoved = localidade && formerCity && plainText(localidade) !== plainText(formerCity);
  return {
    ...(hasMoved && { endereco: '', bairro: '' }),
    ...Object.fromEntries(Object.entries(found).filter(([, text]) => text)),
  };
}

type Options = {
  form: RecordForm;
  fill: (address: Partial<RecordForm>) => void;
};

/**
 * Looks up the address of a postal code and fills it in. Fields that the patient has typed in since the code keep their
 * text. The answer is dropped if the code has been corrected meanwhile.
 */
export function useAddressLookup({ form, fill }: Options) {
  /** The postal code of the address in the form. Typing the same code again needs no lookup. */
  const knownCode = useRef(form.endereco && digitsOf(form.cep));
  const [runs] = useState(newestRun);
  const [isLookingUp, setIsLookingUp] = useState(false);
  const editedSince = useRef(new Set<Field>());

  async function handleChange(field: Field, text: string) {
    if (field !== 'cep') return void editedSince.current.add(field);
    const isNewest = runs.start();
    editedSince.current.clear();
    const isNew = isPostalCode(text) && digitsOf(text) !== knownCode.current;
    setIsLookingUp(isNew);
    if (!isNew) return;
    const place = await findPostalAddress(text);
    if (!isNewest()) return;
    setIsLookingUp(false);
    if (!place) return;
    knownCode.current = digitsOf(text);
    const address = Object.entries(fieldsOf(place, form.cidade)).filter(
      ([name]) => !editedSince.current.has(name as Field),
    );
    fill(Object.fromEntries(address));
  }

  return { handleChange, isLookingUp };
}

import { useRef, useState } from 'react';
import { findPostalAddress, type PostalAddress } from '@/core/api/postalCode';
import { digitsOf } from '@/core/format/digitsOf';
import { newestRun } from '@/flows/loading/newestRun';
import type { Field, RecordForm } from './recordForm';
import { isPostalCode } from './recordRules';

/** What the service has left empty stays as it is. */
function fieldsOf({ logradouro, complemento, bairro, localidade, uf }: PostalAddress): Partial<RecordForm> {
  const found = {
    endereco: logradouro,
    complemento,
    bairro,
    cidade: localidade,
    uf: uf?.toLowerCase(),
  };
  return Object.fromEntries(Object.entries(found).filter(([, text]) => text));
}

/**
 * A postal code brings its street with it. What she types after the code is hers: a late answer leaves it alone, and so
 * does the answer to a code that she has corrected since.
 */
export function useAddressLookup(before: RecordForm, fill: (address: Partial<RecordForm>) => void) {
  /** The code of the address that the form holds: typed once more, it brings nothing new. */
  const known = useRef(before.endereco && digitsOf(before.cep));
  const [begin] = useState(newestRun);
  const typedSince = useRef(new Set<Field>());

  return async function noteChange(field: Field, text: string) {
    if (field !== 'cep') return void typedSince.current.add(field);
    const isNewest = begin();
    typedSince.current.clear();
    if (!isPostalCode(text) || digitsOf(text) === known.current) return;
    const place = await findPostalAddress(text);
    if (!place || !isNewest()) return;
    known.current = digitsOf(text);
    const address = Object.entries(fieldsOf(place)).filter(
      ([name]) => !typedSince.current.has(name as Field),
    );
    fill(Object.fromEntries(address));
  };
}

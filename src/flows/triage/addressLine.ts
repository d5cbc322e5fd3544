import type { PatientDetails } from '@/core/api/types';

type Address = Pick<
  PatientDetails,
  'endereco' | 'numeroLogradouro' | 'complemento' | 'bairro' | 'cidade' | 'uf'
>;

/** For example "Rua A 10, Apto 2 / Centro - Recife - PE". Undefined if there is at most a complement. */
export function addressLine(address: Address): string | undefined {
  const { endereco, numeroLogradouro, complemento, bairro, cidade, uf } = address;
  if (!endereco && !numeroLogradouro && !cidade && !bairro && !uf) return undefined;
  const street = [endereco, numeroLogradouro].filter(Boolean).join(' ');
  const house = [street, complemento].filter(Boolean).join(', ');
  return [house && `${house} /`, bairro && ` ${bairro} -`, cidade && ` ${cidade} -`, uf && ` ${uf}`]
    .filter(Boolean)
    .join('');
}

import type { TriageUserData } from '@/store/slices/triage';

/**
 * For example "Rua das Flores 12, ap 3 / Recife - Boa Vista - PE". Undefined if the complement is the only part
 * of the address.
 */
export function reviewAddress(data: TriageUserData): string | undefined {
  const { endereco, numeroLogradouro, complemento, cidade, bairro, uf } = data;
  if (!endereco && !numeroLogradouro && !cidade && !bairro && !uf) return undefined;
  const street = `${endereco ? `${endereco} ` : ''}${numeroLogradouro || ''}`;
  const addition = complemento ? `${street && ', '}${complemento} ` : street && ' ';
  return [
    street,
    addition,
    addition && '/',
    cidade && ` ${cidade} -`,
    bairro && ` ${bairro} -`,
    uf && ` ${uf}`,
  ]
    .filter(Boolean)
    .join('');
}

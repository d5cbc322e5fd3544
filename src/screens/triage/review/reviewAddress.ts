import type { TriageUserData } from '@/store/slices/triage';

/** "Rua das Flores 12, ap 3 / Recife - Boa Vista - PE"; nothing when there is no address but a complement. */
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

import type { PatientDetails } from '@/core/api/types';
import type { TriageUserData } from '@/store/slices/triage';

const place = ['endereco', 'numeroLogradouro', 'bairro', 'cidade', 'uf'] as const;
const address = [...place, 'complemento', 'cep'] as const;

/**
 * The contact data that the patient has typed. The clinic's record fills the gaps, but an address is never put
 * together from both.
 */
export function withDetails(told: TriageUserData, onFile: PatientDetails): Required<TriageUserData> {
  const source = place.some((field) => told[field]) ? told : onFile;
  const lines = Object.fromEntries(address.map((field) => [field, source[field] || '']));
  return {
    ...(lines as Record<(typeof address)[number], string>),
    celular: told.celular || onFile.telefoneCelular || '',
    email: told.email || onFile.usuarioLogin || '',
  };
}

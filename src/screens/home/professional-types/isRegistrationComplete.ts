import type { PatientDetails } from '@/core/api/types';

/** Whether a professional has what he needs to know of the patient before they speak. */
export function isRegistrationComplete(details: PatientDetails): boolean {
  const { dataNascimento, sexo, email, telefoneCelular = '' } = details;
  const hasSex = Boolean(sexo) && sexo !== 'OUTRO' && sexo !== 'NAO_INFORMADO';
  const digits = (telefoneCelular ?? '').replace(/\D/g, '');
  return Boolean(dataNascimento && email) && hasSex && digits.length >= 11;
}

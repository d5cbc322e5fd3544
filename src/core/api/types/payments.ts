import type { Id } from './envelope';

export type SavedCard = {
  id?: number;
  tipo?: 'CREDIT' | 'DEBIT';
  finalCartao?: string;
  bandeira?: unknown;
  urlBandeira?: string;
  flagDefault?: boolean;
  /** Added by the card lists for the pickers. */
  icon?: string;
  description?: string;
};

export type AppointmentPayment = {
  id?: Id;
  cupom?: string;
  finalCartao?: string;
  situacao?: string;
  metodoPagamento?: string;
  urlBandeiraCartao?: string;
  valorOriginalFormatado?: string;
};

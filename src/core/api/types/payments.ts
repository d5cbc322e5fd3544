import type { Id } from './envelope';

export type SavedCard = {
  id?: number;
  tipo?: 'CREDIT' | 'DEBIT';
  finalCartao?: string;
  bandeira?: unknown;
  urlBandeira?: string;
  flagDefault?: boolean;
  /** Both are added by the app, for the lists in which the patient chooses a card. */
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

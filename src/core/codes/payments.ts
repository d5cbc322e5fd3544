/** The names of the payment methods. */
export const paymentMethods = { CARTAO_CREDITO: 'controls:credit', CARTAO_DEBITO: 'controls:debit' } as const;

/** The payment method of a free consultation. Nothing is refunded for it. */
export const freeConsultation = 'CONSULTA_GRATIS';

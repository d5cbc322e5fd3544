/** What the payment methods are called. */
export const paymentMethods = { CARTAO_CREDITO: 'controls:credit', CARTAO_DEBITO: 'controls:debit' } as const;

/** The payment method of a consultation that costs the patient nothing, and of which nothing is refunded. */
export const freeConsultation = 'CONSULTA_GRATIS';

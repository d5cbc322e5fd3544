/** The label of a payment method; it is the same in every language. */
export const paymentMethods = { CARTAO_CREDITO: 'Crédito', CARTAO_DEBITO: 'Débito' } as const;

/** The payment method of a consultation that costs the patient nothing, and of which nothing is refunded. */
export const freeConsultation = 'CONSULTA_GRATIS';

/** The label of a payment method; it is the same in every language. */
export const paymentMethods = { CARTAO_CREDITO: 'Crédito', CARTAO_DEBITO: 'Débito' } as const;

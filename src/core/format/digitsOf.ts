/** "11987654321" for "(11) 98765-4321". */
export const digitsOf = (text?: string | null) => (text ?? '').replace(/\D/g, '');

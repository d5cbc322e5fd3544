/** Letters and digits are the slots of a mask, and also the characters that fill them. */
export const isSlot = (character: string) => /[A-Za-z0-9]/.test(character);

/**
 * Formats a text by a mask such as "999.999.999-99". Each letter or digit of the mask takes any letter or digit. All
 * other characters are literals, which are inserted automatically. A literal is inserted only with the character
 * after it, so that deleting backwards never gets stuck.
 */
export function maskText(text: string, mask: string): string {
  let masked = '';
  for (const character of text) {
    if (!isSlot(character)) continue;
    while (masked.length < mask.length && !isSlot(mask.charAt(masked.length))) {
      masked += mask.charAt(masked.length);
    }
    masked += character;
  }
  return masked;
}

/** Formats digits as a CPF. An incomplete CPF gets only the marks that it has reached. */
export const formatCpf = (text: string) => maskText(text.replace(/\D/g, ''), fieldMasks.cpf.mask);

type FieldMask = { mask?: string; keyboard: 'default' | 'numeric' | 'email-address' };

/** Mask and keyboard for each kind of text. */
export const fieldMasks = {
  phone: { mask: '(99) 99999-9999', keyboard: 'numeric' },
  date: { mask: '99/99/9999', keyboard: 'numeric' },
  'short-date': { mask: '99/99', keyboard: 'numeric' },
  cpf: { mask: '999.999.999-99', keyboard: 'numeric' },
  cep: { mask: '99999-999', keyboard: 'numeric' },
  'credit-card': { mask: '9999 9999 9999 9999', keyboard: 'numeric' },
  cvv: { mask: '9999', keyboard: 'numeric' },
  cns: { mask: '999999999999999', keyboard: 'numeric' },
  email: { keyboard: 'email-address' },
} as const satisfies Record<string, FieldMask>;

export type MaskType = keyof typeof fieldMasks;

/**
 * For a field that accepts a CPF or an e-mail address: whether the typed text has become a CPF. Deletions don't
 * count, because the marks would come back as soon as they are deleted.
 */
export function isBecomingCpf(text: string, textBefore: string): boolean {
  const isLonger = text.length > textBefore.length;
  return isLonger && text.length >= 9 && /^\s*\d+\s*$/.test(text.replace(/[^\w\s]/g, ''));
}

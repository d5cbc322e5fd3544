/** Slots of a mask are letters and digits, as are the characters that fill them. */
export const isSlot = (character: string) => /[A-Za-z0-9]/.test(character);

/**
 * Formats a text by a mask such as "999.999.999-99": each letter or digit of the mask is a slot that takes
 * any letter or digit, everything else is put in by itself. A literal waits for the character behind it, so
 * that deleting backwards never gets stuck on one.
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

/** Digits as a CPF is written; one that is still too short gets only the marks it has reached. */
export const formatCpf = (text: string) => maskText(text.replace(/\D/g, ''), fieldMasks.cpf.mask);

type FieldMask = { mask?: string; keyboard: 'default' | 'numeric' | 'email-address' };

/** What a text field does for each kind of text that it can be asked for. */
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
 * For a field that takes either a CPF or an e-mail address: whether the text that is being typed has
 * become a CPF. A deletion never counts, or the marks would come back as fast as they are deleted.
 */
export function isBecomingCpf(text: string, textBefore: string): boolean {
  const isLonger = text.length > textBefore.length;
  return isLonger && text.length >= 9 && /^\s*\d+\s*$/.test(text.replace(/[^\w\s]/g, ''));
}

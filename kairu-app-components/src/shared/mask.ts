/** The masks of Brazilian documents and contact data. A letter or digit is a slot, all else is set by the field. */
export const masks = {
  phone: '(99) 99999-9999',
  date: '99/99/9999',
  'short-date': '99/99',
  cpf: '999.999.999-99',
  cep: '99999-999',
  'credit-card': '9999 9999 9999 9999',
  cvv: '9999',
  cns: '999999999999999',
} as const;

const isSlot = (character: string | undefined) => character !== undefined && /[A-Za-z0-9]/.test(character);

/** The letters and digits of a text: what a mask has to place. */
export const slotCharacters = (text: string) => text.replace(/[^A-Za-z0-9]/g, '');

/**
 * Places the letters and digits of a text into a mask. The result never ends in a literal, so that a
 * deletion takes it away; characters beyond the last slot follow bare.
 */
export function applyMask(text: string, mask: string): string {
  let result = '';
  for (const character of slotCharacters(text)) {
    while (result.length < mask.length && !isSlot(mask[result.length])) result += mask[result.length];
    result += character;
  }
  return result;
}

/**
 * Where the caret belongs in the masked text: behind the same letter or digit as in the typed one. A
 * deletion that only took a literal thus still moves on to the digit before it.
 */
export function caretInMasked(typed: string, caret: number, masked: string): number {
  let left = slotCharacters(typed.slice(0, caret)).length;
  let position = 0;
  while (left > 0 && position < masked.length) {
    if (isSlot(masked[position])) left -= 1;
    position += 1;
  }
  return position;
}

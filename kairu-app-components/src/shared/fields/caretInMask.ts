import { isSlot } from './maskText';

/**
 * The position of the caret once a typed text has been masked: after the same letter or digit as before. So deleting
 * a literal moves the caret on to the digit before it.
 */
export function caretInMask(typed: string, caret: number, masked: string): number {
  if (caret === typed.length) return masked.length;
  let left = [...typed.slice(0, caret)].filter(isSlot).length;
  let position = 0;
  while (left > 0 && position < masked.length) {
    if (isSlot(masked.charAt(position))) left -= 1;
    position += 1;
  }
  return position;
}

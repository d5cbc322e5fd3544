import { isSlot } from './maskText';

/**
 * Where the caret belongs once a typed text has been masked: behind the same letter or digit as before.
 * Deleting a literal thus still moves the caret on, to the digit in front of it.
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

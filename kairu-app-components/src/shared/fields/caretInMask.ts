import { isSlot } from './maskText';

/**
 * The position of the caret after a typed text was masked. The caret stays behind the same letter or digit. If the
 * patient deletes a literal of the mask, such as a dot, it is inserted again, and the caret ends in front of it.
 */
export function caretInMask(typed: string, caret: number, masked: string): number {
  if (caret === typed.length) return masked.length;
  let remaining = [...typed.slice(0, caret)].filter(isSlot).length;
  let position = 0;
  while (remaining > 0 && position < masked.length) {
    if (isSlot(masked.charAt(position))) remaining -= 1;
    position += 1;
  }
  return position;
}

import { keyValue } from '../keyValue';
import type { PermissionAnswer } from './types';

const storageKey = (name: string) => `permissions:blocked:${name}`;

/**
 * On Android, a check reports a blocked permission as "denied". Only a request returns the truth, but it may ask the
 * patient. So the answers of the last request are stored.
 */
export function storeAnswers(answers: Record<string, PermissionAnswer>): void {
  for (const [name, answer] of Object.entries(answers)) {
    if (answer === 'blocked') keyValue.write(storageKey(name), 'true');
    else keyValue.remove(storageKey(name));
  }
}

/** Corrects the result of a check with the stored answer. */
export const withStoredAnswer = (name: string, checked: PermissionAnswer): PermissionAnswer =>
  checked === 'denied' && keyValue.read(storageKey(name)) ? 'blocked' : checked;

import { keyValue } from '../keyValue';
import type { PermissionAnswer } from './types';

const record = (name: string) => `permissions:blocked:${name}`;

/**
 * On Android, a check reports a blocked permission as "denied". Only a request returns the truth, but it may ask the
 * patient. So the answers of the last request are stored.
 */
export function keepAnswers(answers: Record<string, PermissionAnswer>): void {
  for (const [name, answer] of Object.entries(answers)) {
    if (answer === 'blocked') keyValue.write(record(name), 'true');
    else keyValue.remove(record(name));
  }
}

export const truthOf = (name: string, checked: PermissionAnswer): PermissionAnswer =>
  checked === 'denied' && keyValue.read(record(name)) ? 'blocked' : checked;

import { keyValue } from '../keyValue';
import type { PermissionAnswer } from './types';

const record = (name: string) => `permissions:blocked:${name}`;

/**
 * A check on Android calls a blocked permission "denied". Only a request tells the truth, and it may show a
 * question: so what the last one has answered is kept.
 */
export function keepAnswers(answers: Record<string, PermissionAnswer>): void {
  for (const [name, answer] of Object.entries(answers)) {
    if (answer === 'blocked') keyValue.write(record(name), 'true');
    else keyValue.remove(record(name));
  }
}

export const truthOf = (name: string, checked: PermissionAnswer): PermissionAnswer =>
  checked === 'denied' && keyValue.read(record(name)) ? 'blocked' : checked;

/*
 * Keeps texts in memory by name; a name that was not written reads as null.
 */
import type { KeyValue } from '@/platform/keyValue/types';

const kept = new Map<string, string>();

export const keyValue: KeyValue = {
  read: (name) => kept.get(name) ?? null,
  write: (name, text) => Boolean(kept.set(name, text)),
  remove: (name) => void kept.delete(name),
};

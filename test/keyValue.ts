import type { KeyValue } from '@/platform/keyValue/types';

const kept = new Map<string, string>();

/** Keeps its entries in memory: `jest.mock('@/platform/keyValue', () => require('…/test/keyValue'))`. */
export const keyValue: KeyValue = {
  read: (name) => kept.get(name) ?? null,
  write: (name, text) => Boolean(kept.set(name, text)),
  remove: (name) => void kept.delete(name),
};

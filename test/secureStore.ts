import type { SealedStore, SecureStore } from '@/platform/secureStore/types';

const kept = new Map<string, string>();

export const secureStore: SecureStore = {
  read: async (name) => kept.get(name) ?? null,
  write: async (name, text) => Boolean(kept.set(name, text)),
  remove: async (name) => void kept.delete(name),
};

/** Only for tests that check what the app has saved. */
export const sealedStore: SealedStore = { ...secureStore, names: async () => [...kept.keys()] };

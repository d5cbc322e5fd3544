import { createStore, del, get, keys, set, update } from 'idb-keyval';
import type { SealedStore } from './types';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const entries = createStore('sealed', 'entries');
const keyStore = createStore('sealed-key', 'key');

let loadedKey: Promise<CryptoKey> | undefined;
function key() {
  loadedKey ??= loadKey();
  return loadedKey;
}

/** The browser keeps the key and uses it for us, but hands it out to nobody, our own scripts included. */
async function loadKey() {
  const kept = await get<CryptoKey>('key', keyStore);
  if (kept) return kept;
  const fresh = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been quicker: the first key stays.
  await update<CryptoKey>('key', (first) => first ?? fresh, keyStore);
  return (await get<CryptoKey>('key', keyStore)) ?? fresh;
}

export const sealedStore: SealedStore = {
  async read(name) {
    try {
      const sealed = await get<Sealed>(name, entries);
      if (!sealed) return null;
      const bytes = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, await key(), sealed.data);
      return new TextDecoder().decode(bytes);
    } catch {
      return null;
    }
  },
  async write(name, text) {
    try {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const data = await crypto.subtle.encrypt(
        { name: 'AES-GCM', iv },
        await key(),
        new TextEncoder().encode(text),
      );
      await set(name, { iv, data } satisfies Sealed, entries);
      return true;
    } catch {
      return false;
    }
  },
  async remove(name) {
    try {
      await del(name, entries);
    } catch {
      // Without its key nobody can read what stays behind.
    }
  },
  async names() {
    try {
      return await keys<string>(entries);
    } catch {
      return [];
    }
  },
};

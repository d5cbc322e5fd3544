import { createStore, del, get, keys, set, update } from 'idb-keyval';
import { delay } from '@/core/time/delay';
import type { SealedStore } from './types';

type Sealed = { iv: Uint8Array<ArrayBuffer>; data: ArrayBuffer };

const entries = createStore('sealed', 'entries');
const keyStore = createStore('sealed-key', 'key');

/** How long (ms) the browser may take to open the databases. Some browsers never finish. */
const longestOpening = 10_000;

let hasAnswered = false;
let opening: Promise<void> | undefined;

/** Throws if the browser takes too long. Later calls then throw immediately, so that the app does not wait again. */
async function waitUntilOpen() {
  opening ??= Promise.race([open(), delay(longestOpening)]);
  await opening;
  if (!hasAnswered) throw new Error('The browser does not open the databases.');
}

/** Opens both databases at the same time. Ignores errors, because the functions of the store below handle them. */
async function open() {
  await Promise.allSettled([entries, keyStore].map((database) => database('readonly', () => {})));
  hasAnswered = true;
}

let loadedKey: Promise<CryptoKey> | undefined;
function key() {
  loadedKey ??= loadKey().catch((reason) => {
    // The next call tries again. Otherwise, nothing would be saved until the page is loaded again.
    loadedKey = undefined;
    throw reason;
  });
  return loadedKey;
}

/** The browser stores the key and uses it for the app, but never reveals it, not even to the app's own scripts. */
async function loadKey() {
  const storedKey = await get<CryptoKey>('key', keyStore);
  if (storedKey) return storedKey;
  const newKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another tab may have been faster. The first key stays.
  await update<CryptoKey>('key', (first) => first ?? newKey, keyStore);
  return (await get<CryptoKey>('key', keyStore)) ?? newKey;
}

export const sealedStore: SealedStore = {
  async read(name) {
    try {
      await waitUntilOpen();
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
      await waitUntilOpen();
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
      await waitUntilOpen();
      await del(name, entries);
    } catch {
      // Without the key, nobody can read the entry that remains.
    }
  },
  async names() {
    try {
      await waitUntilOpen();
      return await keys<string>(entries);
    } catch {
      return [];
    }
  },
};

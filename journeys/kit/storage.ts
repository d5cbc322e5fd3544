import { expect, type Page } from '@playwright/test';

/** All data that the browser stores for the app, as texts. Each byte becomes one character. */
export async function readStorage(page: Page): Promise<string[]> {
  const cookies = await page.context().cookies();
  const stored = await page.evaluate(async () => {
    const texts: string[] = [JSON.stringify(localStorage), JSON.stringify(sessionStorage), location.href];
    texts.push(JSON.stringify(history.state));

    const bytesToText = (bytes: Uint8Array) =>
      Array.from(bytes, (byte) => String.fromCharCode(byte)).join('');
    const collect = (value: unknown): void => {
      if (value instanceof ArrayBuffer) texts.push(bytesToText(new Uint8Array(value)));
      else if (ArrayBuffer.isView(value)) texts.push(bytesToText(new Uint8Array(value.buffer)));
      else if (value && typeof value === 'object')
        [...Object.keys(value), ...Object.values(value)].forEach(collect);
      else texts.push(String(value));
    };
    const toPromise = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });

    for (const { name } of await indexedDB.databases()) {
      const database = await toPromise(indexedDB.open(name ?? ''));
      for (const storeName of database.objectStoreNames) {
        const store = database.transaction(storeName).objectStore(storeName);
        collect(await Promise.all([toPromise(store.getAllKeys()), toPromise(store.getAll())]));
      }
      database.close();
    }
    for (const name of await caches.keys()) {
      const cache = await caches.open(name);
      for (const request of await cache.keys()) {
        texts.push(request.url, (await (await cache.match(request))?.text()) ?? '');
      }
    }
    return texts;
  });
  return [JSON.stringify(cookies), ...stored];
}

/**
 * Closes the app and opens it again. Waits until the storage no longer changes, because the app saves its state a
 * moment after the patient sees it.
 */
export async function restart(page: Page) {
  let current = '';
  await expect(async () => {
    const previous = current;
    current = (await readStorage(page)).join();
    expect(current).toBe(previous);
  }).toPass({ intervals: [200] });
  await page.goto('/');
}

/** Returns the secrets that occur in the texts, also if they are encoded with Base64 once or several times. */
export function findSecrets(texts: string[], secrets: string[]): string[] {
  const unpacked = texts.flatMap(unpack);
  return secrets.filter((secret) => unpacked.some((text) => text.includes(secret)));
}

function unpack(text: string): string[] {
  const packed = text.match(/[A-Za-z0-9+/_-]{8,}/g) ?? [];
  return [text, ...packed.flatMap((part) => unpack(Buffer.from(part, 'base64').toString('latin1')))];
}

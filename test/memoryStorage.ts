import type { StateStorage } from '@/store/savedState';

/** A storage for one test. Large texts take longer to write, as on a device. */
export function memoryStorage(sealed = new Map<string, string>(), plain = new Map<string, string>()) {
  const takeTime = (text = '') =>
    new Promise<void>((resolve) => {
      setTimeout(resolve, text.length / 200_000);
    });
  const storage: StateStorage = {
    sealed: {
      read: async (name) => sealed.get(name) ?? null,
      async write(name, text) {
        await takeTime(text);
        sealed.set(name, text);
        return true;
      },
      async remove(name) {
        await takeTime();
        sealed.delete(name);
      },
      names: async () => [...sealed.keys()],
    },
    plain: {
      read: (name) => plain.get(name) ?? null,
      write: (name, text) => !!plain.set(name, text),
      remove: (name) => void plain.delete(name),
    },
  };
  return {
    ...storage,
    /** A copy of the storage, as the next start would find it if the app ended now. */
    snapshot: () => memoryStorage(new Map(sealed), new Map(plain)),
    size: () => [...sealed.values()].join('').length,
  };
}

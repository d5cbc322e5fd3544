import type { StateStorage } from '@/store/savedState';

/** Keeps the state for as long as a test runs; large texts take their time, as on a device. */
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
    /** What the next start would find if the app ended now. */
    asItIs: () => memoryStorage(new Map(sealed), new Map(plain)),
    size: () => [...sealed.values()].join('').length,
  };
}

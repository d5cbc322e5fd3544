import { nanoid } from '@reduxjs/toolkit';
import type { KeyValue } from '@/platform/keyValue/types';
import type { SealedStore } from '@/platform/secureStore/types';
import { initialState, type RootState } from './rootReducer';

export const persistConfig = {
  key: 'dmzyczmzzbpuaylikomolkocygo',
  slices: [
    'auth',
    'triage',
    'user',
    'chosenClinic',
    'clinicConfig',
    'overlayPermission',
    'noShow',
    'unansweredBookings',
  ],
} as const;

export type SavedSlices = Partial<Pick<RootState, (typeof persistConfig.slices)[number]>>;

/** `sealed` takes the state; `plain` only a number that has to be there at once. */
export type StateStorage = { sealed: SealedStore; plain: KeyValue };

/** Longer texts are the contents of files. */
const longestText = 10_000;

/**
 * The saved slices, as one sealed record. The contents of files lie apart from it and are written once, so that
 * a keystroke in the triage costs the same with and without them.
 *
 * Every entry's name carries the session's number. A sign-out takes the next number, which needs no waiting:
 * from then on nothing older is read again, not even a large write that is still on its way.
 */
export function createSavedState({ sealed, plain }: StateStorage) {
  let session = Number(plain.read(persistConfig.key)) || 0;
  const entryOf = (part: string) => `${persistConfig.key}/${session}/${part}`;

  const entries = new Set<string>();
  /** The entry of each file, by the file's contents. */
  let files = new Map<string, string>();

  async function removeAllBut(record: string, used: Map<string, string>) {
    const needed = new Set([record, ...used.values()]);
    for (const name of entries) {
      if (needed.has(name)) continue;
      await sealed.remove(name);
      entries.delete(name);
    }
  }

  return {
    async read(): Promise<SavedSlices> {
      const record = entryOf('state');
      for (const name of await sealed.names()) {
        if (name.startsWith(persistConfig.key)) entries.add(name);
      }
      const text = await sealed.read(record);
      const { slices, used } = await unpack(text, sealed.read);
      // The last run may have ended before it had tidied up. A record that the device doesn't hand out now may
      // come back with the next start, and wants its files then.
      if (text !== null || !entries.has(record)) await removeAllBut(record, used);
      if (record === entryOf('state')) files = used;
      return slices;
    },

    /** False when the device did not keep all of it. */
    async write(state: RootState) {
      const record = entryOf('state');
      const known = files;
      const { text, used } = pack(state, (file) => known.get(file) ?? entryOf(nanoid()));
      files = used;
      let isWhole = true;
      for (const [file, name] of used) {
        if (known.has(file)) continue;
        entries.add(name);
        if (!(await sealed.write(name, file))) {
          // A file may be too large for a full device; the rest is kept, and the file tried again next time.
          used.delete(file);
          isWhole = false;
        }
        // A sign-out has overtaken this state.
        if (record !== entryOf('state')) return true;
      }
      entries.add(record);
      if (!(await sealed.write(record, text))) return false;
      await removeAllBut(record, used);
      return isWhole;
    },

    forget() {
      if (!plain.write(persistConfig.key, String(session + 1))) {
        // A full device takes no new number, but can still remove the record.
        sealed.remove(entryOf('state'));
        return;
      }
      session += 1;
      files = new Map();
    },
  };
}

function pack(state: RootState, entryFor: (file: string) => string) {
  const used = new Map<string, string>();
  const saved = Object.fromEntries(persistConfig.slices.map((name) => [name, state[name]]));
  const slices = JSON.stringify(saved, (name, value) => {
    // No request outlives the app, so neither does a busy mark.
    if (name === 'loading') return undefined;
    if (typeof value !== 'string' || value.length <= longestText) return value;
    const $file = used.get(value) ?? entryFor(value);
    used.set(value, $file);
    return { $file };
  });
  return { text: JSON.stringify({ slices, files: [...used.values()] }), used };
}

/** A record that is missing or can't be read gives no slices: they start from their initial values. */
async function unpack(text: string | null, readFile: (name: string) => Promise<string | null>) {
  const used = new Map<string, string>();
  if (text === null) return { slices: {}, used };
  try {
    const record: { slices: string; files: string[] } = JSON.parse(text);
    const contents = new Map<string, string>();
    for (const name of record.files) {
      const file = await readFile(name);
      if (file === null) continue;
      contents.set(name, file);
      used.set(file, name);
    }
    const saved = JSON.parse(record.slices, (_, value) => (value?.$file ? contents.get(value.$file) : value));
    // A slice may have gained fields since it was saved.
    const slices: SavedSlices = Object.fromEntries(
      persistConfig.slices.map((name) => [name, { ...initialState[name], ...saved[name] }]),
    );
    return { slices, used };
  } catch {
    return { slices: {}, used };
  }
}

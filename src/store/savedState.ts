import { nanoid } from '@reduxjs/toolkit';
import type { KeyValue } from '@/platform/keyValue/types';
import type { SealedStore } from '@/platform/secureStore/types';
import { initialState, type RootState } from './rootReducer';

export const persistConfig = {
  /** Never change it: every installed app would lose its saved state, and sign its patient out. */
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

/** `sealed` stores the encrypted state. `plain` stores only a number that has to be available immediately. */
export type StateStorage = { sealed: SealedStore; plain: KeyValue };

/** Longer texts are the contents of files. */
const longestText = 10_000;

/**
 * The saved slices, as one encrypted record. The contents of files are separate entries, which are written only once.
 * So a keystroke in the triage costs the same with and without files.
 *
 * The name of every entry contains the number of the session. A sign-out takes the next number, which needs no
 * waiting: from then on, no older entry is read again, not even a large one that is still being written.
 */
export function createSavedState({ sealed, plain }: StateStorage) {
  let session = Number(plain.read(persistConfig.key)) || 0;
  const entryOf = (part: string) => `${persistConfig.key}/${session}/${part}`;

  const entries = new Set<string>();
  /** The name of each file's entry, by the content of the file. */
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
      // Deletes unused entries, because the last run may have ended before it did so. But if the record exists and
      // cannot be read now, its files have to stay: the next start may be able to read it.
      if (text !== null || !entries.has(record)) await removeAllBut(record, used);
      // After a sign-out in the meantime, these files no longer count.
      if (record === entryOf('state')) files = used;
      return slices;
    },

    /** Resolves to false if the device has not saved everything. */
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
          // A file may be too large for a full device. Everything else is saved, and the next write tries
          // the file again.
          used.delete(file);
          isWhole = false;
        }
        // A sign-out has made this state invalid.
        if (record !== entryOf('state')) return true;
      }
      entries.add(record);
      if (!(await sealed.write(record, text))) return false;
      await removeAllBut(record, used);
      return isWhole;
    },

    forget() {
      if (!plain.write(persistConfig.key, String(session + 1))) {
        // A full device cannot save the new number, but it can still delete the record.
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
    // Requests don't outlive the app, so a loading state must not be restored.
    if (name === 'loading') return undefined;
    if (typeof value !== 'string' || value.length <= longestText) return value;
    const $file = used.get(value) ?? entryFor(value);
    used.set(value, $file);
    return { $file };
  });
  return { text: JSON.stringify({ slices, files: [...used.values()] }), used };
}

/** If the record is missing or damaged, there are no slices. They then start with their initial values. */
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
    // A slice may have got new fields since it was saved.
    const slices: SavedSlices = Object.fromEntries(
      persistConfig.slices.map((name) => [name, { ...initialState[name], ...saved[name] }]),
    );
    return { slices, used };
  } catch {
    return { slices: {}, used };
  }
}

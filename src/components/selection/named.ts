import type { Id } from '@/core/api/types';

/** A symptom, an illness or a medicine from the platform's catalogues. */
export type Named = { id: Id; descricao?: string };

/** Sorts by character codes, as the platform sorts its own lists. */
export const sorted = <Item extends Named>(list: readonly Item[]): Item[] =>
  [...list].sort(({ descricao: a = '' }, { descricao: b = '' }) => (a < b ? -1 : a > b ? 1 : 0));

/** The `items` that are not in `list`. */
export function missingIn<Item extends Named>(list: readonly Named[], items: readonly Item[]): Item[] {
  const ids = new Set(list.map(({ id }) => id));
  return items.filter(({ id }) => !ids.has(id));
}

/** Removes the item from the list, or appends it if it is missing. */
export const toggled = <Item extends Named>(list: readonly Item[], item: Item): Item[] =>
  list.some(({ id }) => id === item.id) ? list.filter(({ id }) => id !== item.id) : [...list, item];

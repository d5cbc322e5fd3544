import type { Id } from '@/core/api/types';

/** A symptom, an illness or a medicine, as the platform's catalogues have it. */
export type Named = { id: Id; descricao?: string };

/** By the codes of the letters, which is how the platform sorts its own lists. */
export const sorted = <Item extends Named>(list: readonly Item[]): Item[] =>
  [...list].sort(({ descricao: a = '' }, { descricao: b = '' }) => (a < b ? -1 : a > b ? 1 : 0));

/** Those of `items` that `list` lacks. */
export function missingIn<Item extends Named>(list: readonly Named[], items: readonly Item[]): Item[] {
  const ids = new Set(list.map(({ id }) => id));
  return items.filter(({ id }) => !ids.has(id));
}

/** A chosen item leaves the list, any other one joins it at its end. */
export const toggled = <Item extends Named>(list: readonly Item[], item: Item): Item[] =>
  list.some(({ id }) => id === item.id) ? list.filter(({ id }) => id !== item.id) : [...list, item];

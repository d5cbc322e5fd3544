import type { Id } from '@/core/api/types';

/** A symptom, an illness or a medicine from the platform's catalogues. */
export type Named = { id: Id; descricao?: string | null };

/** Sorts by character codes, as the platform sorts its own lists. */
export const sorted = <Item extends Named>(list: readonly Item[]): Item[] =>
  [...list].sort((one, other) => {
    const [a, b] = [one.descricao ?? '', other.descricao ?? ''];
    return a < b ? -1 : a > b ? 1 : 0;
  });

/** The ids of a list, as texts: the same item may have a number as its id in one answer, and a text in another. */
export const idsOf = (list: readonly { id?: Id }[]) => new Set(list.map(({ id }) => String(id)));

/** The `items` that are not in `list`. */
export function missingIn<Item extends Named>(list: readonly Named[], items: readonly Item[]): Item[] {
  const ids = idsOf(list);
  return items.filter(({ id }) => !ids.has(String(id)));
}

/** Removes the item from the list, or appends it if it is missing. */
export function toggled<Item extends Named>(list: readonly Item[], item: Item): Item[] {
  const others = missingIn([item], list);
  return others.length < list.length ? others : [...list, item];
}

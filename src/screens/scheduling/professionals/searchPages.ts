import type { ProfessionalSearchEntry } from '@/core/api/types';

export type Found = {
  entries: ProfessionalSearchEntry[];
  /** The page to ask for next. */
  nextPage: number;
  hasMore: boolean;
};

export const nothingYet: Found = { entries: [], nextPage: 0, hasMore: true };

/** Adds a page to what was found. The first page of a search takes the place of an older list. */
export function withPage({ entries }: Found, page: number, received: ProfessionalSearchEntry[]): Found {
  const before = page === 0 ? [] : entries;
  if (received.length === 0) return { entries: before, nextPage: page, hasMore: false };
  // Between two pages the order may have moved on, and brings somebody a second time.
  const known = new Set(before.map(({ id }) => id));
  const fresh = received.filter(({ id }) => !known.has(id) && known.add(id));
  return { entries: [...before, ...fresh], nextPage: page + 1, hasMore: true };
}

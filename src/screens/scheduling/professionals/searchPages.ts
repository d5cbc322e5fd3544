import type { ProfessionalSearchEntry } from '@/core/api/types';

export type Found = {
  entries: ProfessionalSearchEntry[];
  /** The page to request next. */
  nextPage: number;
  hasMore: boolean;
};

export const nothingYet: Found = { entries: [], nextPage: 0, hasMore: true };

/** Adds a page of results. The first page of a search replaces all older results. */
export function withPage({ entries }: Found, page: number, received: ProfessionalSearchEntry[]): Found {
  const before = page === 0 ? [] : entries;
  if (received.length === 0) return { entries: before, nextPage: page, hasMore: false };
  // The order may change between two requests, so a page may repeat professionals from an earlier one.
  const known = new Set(before.map(({ id }) => id));
  const fresh = received.filter(({ id }) => !known.has(id) && known.add(id));
  return { entries: [...before, ...fresh], nextPage: page + 1, hasMore: true };
}

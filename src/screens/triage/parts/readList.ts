import { type Answer, resultOf } from '@/core/api/answer';

/** A catalogue that the platform refuses is an empty one; undefined while it has not decided, or sends no list. */
export async function readList<Item>(answer: Promise<Answer<Item[]>>): Promise<Item[] | undefined> {
  const list = resultOf(await answer);
  if (list === null) return [];
  return Array.isArray(list) ? list : undefined;
}

import { type Answer, resultOf } from '@/core/api/answer';

/** A catalogue that the platform refuses is an empty one; undefined while it has not decided. */
export async function readList<Item>(answer: Promise<Answer<Item[]>>): Promise<Item[] | undefined> {
  const list = resultOf(await answer);
  return list === null ? [] : list;
}

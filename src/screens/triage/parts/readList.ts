import { type Answer, resultOf } from '@/core/api/answer';

/**
 * The items of a catalogue. A refusal counts as an empty catalogue. Undefined if there was no answer, or an answer
 * without a list.
 */
export async function readList<Item>(answer: Promise<Answer<Item[]>>): Promise<Item[] | undefined> {
  const list = resultOf(await answer);
  if (list === null) return [];
  return Array.isArray(list) ? list : undefined;
}

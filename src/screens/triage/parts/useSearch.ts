import { useState } from 'react';
import type { Answer } from '@/core/api/answer';
import { forPatient } from '@/flows/loading/forPatient';
import { newestRun } from '@/flows/loading/newestRun';

const shortest = 3;

type Search<Item> = {
  find: (text: string, token: string) => Promise<Answer<Item[]>>;
  /** True: a text that finds nothing leaves what the former one found. */
  keepsFormer?: boolean;
  onUnreachable?: () => void;
};

/** Finds by a typed text. Only the answer to its newest form counts. */
export function useSearch<Item>({ find, keepsFormer = false, onUnreachable }: Search<Item>) {
  const [begin] = useState(newestRun);
  const [text, setText] = useState('');
  const [found, setFound] = useState<Item[]>([]);

  async function search(typed: string) {
    setText(typed);
    const isNewest = begin();
    if (typed.length < shortest) return setFound([]);
    const answer = await forPatient((token) => find(typed, token));
    if (!isNewest()) return;
    if (answer.kind === 'unanswered' || answer.kind === 'unauthorized') onUnreachable?.();
    if (answer.kind !== 'accepted' || !Array.isArray(answer.object)) return;
    if (answer.object.length > 0 || !keepsFormer) setFound(answer.object);
  }

  return { text, found, search, clear: () => search('') };
}

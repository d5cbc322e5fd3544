import { useState, useSyncExternalStore } from 'react';
import { type CardKind, listCardsOf } from '@/core/api/cards';
import type { SavedCard } from '@/core/api/types';
import { usePatientAnswer } from '../loading/usePatientAnswer';

let edition = 0;
const lists = new Set<() => void>();

function watch(renew: () => void) {
  lists.add(renew);
  return () => void lists.delete(renew);
}

/** There may be a card that no list has yet, not even one that she has opened since. */
export function renewCards() {
  edition += 1;
  for (const renew of lists) renew();
}

/** The patient's saved cards of one kind; undefined while nobody has told. */
export function useSavedCards(kind: CardKind, isAsked = true, onLoaded?: () => void) {
  const present = useSyncExternalStore(watch, () => edition);
  const [removed, setRemoved] = useState<unknown[]>([]);
  const answer = usePatientAnswer<SavedCard[]>({
    name: `cards/${kind}/${present}`,
    async ask(token) {
      const list = await listCardsOf(kind, token);
      if (list) onLoaded?.();
      return list;
    },
    isAsked,
    isRemembered: false,
  });
  return {
    ...answer,
    list: answer.value?.filter(({ id }) => !removed.includes(id)),
    /** Another card may have become the main one. */
    forget(card: SavedCard) {
      setRemoved((before) => [...before, card.id]);
      answer.ask();
    },
  };
}

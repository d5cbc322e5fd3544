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

/**
 * Reloads all lists of cards, because there may be a new card. Lists that open later do not show an
 * older answer either.
 */
export function renewCards() {
  edition += 1;
  for (const renew of lists) renew();
}

/** The patient's saved cards of one kind. `list` is undefined until the cards have loaded. */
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
    /** Removes a card from the list, and reloads the list because another card may have become the default. */
    forget(card: SavedCard) {
      setRemoved((before) => [...before, card.id]);
      answer.ask();
    },
  };
}

import { useState, useSyncExternalStore } from 'react';
import { type CardKind, listCardsOf } from '@/core/api/cards';
import type { SavedCard } from '@/core/api/types';
import { usePatientAnswer } from '../loading/usePatientAnswer';

let version = 0;
const subscribers = new Set<() => void>();

function subscribe(reload: () => void) {
  subscribers.add(reload);
  return () => void subscribers.delete(reload);
}

/**
 * Reloads all lists of cards, because there may be a new card. Lists that open later do not show an
 * older answer either.
 */
export function reloadCards() {
  version += 1;
  for (const reload of subscribers) reload();
}

/** The patient's saved cards of one kind. `list` is undefined until the cards have loaded. */
export function useSavedCards(kind: CardKind, isEnabled = true, onLoaded?: () => void) {
  const currentVersion = useSyncExternalStore(subscribe, () => version);
  const [removed, setRemoved] = useState<unknown[]>([]);
  const answer = usePatientAnswer<SavedCard[]>({
    name: `cards/${kind}/${currentVersion}`,
    async request(token) {
      const list = await listCardsOf(kind, token);
      if (list) onLoaded?.();
      return list;
    },
    isEnabled,
    isRemembered: false,
  });
  return {
    ...answer,
    list: answer.value?.filter(({ id }) => !removed.includes(id)),
    /** Removes a card from the list, and reloads the list because another card may have become the default. */
    forget(card: SavedCard) {
      setRemoved((before) => [...before, card.id]);
      answer.reload();
    },
  };
}

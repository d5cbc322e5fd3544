import { useState } from 'react';
import { listCardsOf } from '@/core/api/cards';
import type { SavedCard } from '@/core/api/types';
import { usePatientAnswer } from '../loading/usePatientAnswer';

/** The patient's saved credit cards; undefined while nobody has told. */
export function useCreditCards(isAsked: boolean, onLoaded?: () => void) {
  const [edition, setEdition] = useState(0);
  const [removed, setRemoved] = useState<unknown[]>([]);
  const answer = usePatientAnswer<SavedCard[]>({
    name: `creditCards/${edition}`,
    async ask(token) {
      const list = await listCardsOf('CREDIT', token);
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
    /** There is a card that the list does not have. */
    renew: () => setEdition((before) => before + 1),
  };
}

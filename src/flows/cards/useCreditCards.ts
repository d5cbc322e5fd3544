import { useState } from 'react';
import { listCardsOf } from '@/core/api/cards';
import type { SavedCard } from '@/core/api/types';
import { usePatientAnswer } from '../loading/usePatientAnswer';

/** The patient's saved credit cards; undefined while nobody has told. */
export function useCreditCards(isAsked: boolean) {
  const [edition, setEdition] = useState(0);
  const [removed, setRemoved] = useState<unknown[]>([]);
  const { step, value, ask } = usePatientAnswer<SavedCard[]>({
    name: `creditCards/${edition}`,
    ask: (token) => listCardsOf('CREDIT', token),
    isAsked,
    isRemembered: false,
  });
  return {
    step,
    list: value?.filter(({ id }) => !removed.includes(id)),
    ask,
    /** Another card may have become the main one. */
    forget(card: SavedCard) {
      setRemoved((before) => [...before, card.id]);
      ask();
    },
    /** There is a card that the list does not have. */
    renew: () => setEdition((before) => before + 1),
  };
}

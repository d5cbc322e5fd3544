/*
 * Shows the list of cards with a selection that works, and the form for a new card at rest and
 * while it saves.
 */
import { useState } from 'react';
import { AddCard } from '@/components/payment-cards/AddCard';
import { ListCards } from '@/components/payment-cards/ListCards';
import type { Group } from '../types';

/**
 * The ids must differ, since the selection is kept as an id and not as a position.
 */
const cards = [
  { id: 1, finalCartao: '4242', bandeira: 'A', flagDefault: true },
  { id: 2, finalCartao: '0005', bandeira: 'B' },
];

/**
 * Starts with id 1, the card ending in 4242. `null` is allowed for no selection. `onRemove` does
 * nothing, so both cards stay in the list.
 */
function ListCardsExample() {
  const [selectedId, setSelectedId] = useState<number | null>(1);
  return <ListCards cards={cards} selectedId={selectedId} onSelect={setSelectedId} onRemove={() => {}} />;
}

export const paymentCards: Group = {
  name: 'Payment cards',
  about: 'The cards that a patient can pay with, and the form for another one.',
  examples: [
    { state: 'ListCards', sample: <ListCardsExample />, isWide: true },
    { state: 'AddCard', sample: <AddCard />, isWide: true },
    { state: 'AddCard, isSaving', sample: <AddCard isSaving />, isWide: true },
  ],
};

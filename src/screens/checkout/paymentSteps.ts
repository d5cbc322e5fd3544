import type { SavedCard } from '@/core/api/types';
import { newCardId } from '@/flows/cards/cardRules';

/** The step of the payment that the page shows. */
export type PaymentPhase = 'selectMethod' | 'selectCard' | 'addCard' | 'paymentConfirmation';

/**
 * The id of the card that the patient has chosen. Undefined before any choice, null after the patient has
 * deselected a card.
 */
export type CardChoice = number | null | undefined;

/**
 * The id of the selected card: the patient's choice, or else the default card. Without a default card, the first one.
 * Without any card, the entry for a new one.
 */
export function selectedCardId(cards: SavedCard[], choice: CardChoice): number | null {
  const exists = choice === null || choice === newCardId || cards.some(({ id }) => id === choice);
  if (choice !== undefined && exists) return choice;
  return (cards.find(({ flagDefault }) => flagDefault) ?? cards[0])?.id ?? newCardId;
}

/**
 * The phase after a tap on the main button. The phase stays the same if the patient has to choose something first.
 */
export function nextPhase(phase: PaymentPhase, hasMethod: boolean, selectedId: number | null): PaymentPhase {
  if (phase === 'selectMethod' && hasMethod) return 'selectCard';
  if (phase === 'selectCard' && selectedId === newCardId) return 'addCard';
  if (phase === 'selectCard' && selectedId !== null) return 'paymentConfirmation';
  return phase;
}

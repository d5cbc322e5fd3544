import type { SavedCard } from '@/core/api/types';
import { newCardId } from '@/flows/cards/cardRules';

/** What the payment area shows. */
export type PaymentPhase = 'selectMethod' | 'selectCard' | 'addCard' | 'paymentConfirmation';

/** The id of an entry in the list of cards; null after a choice was taken back, undefined before any. */
export type CardChoice = number | null | undefined;

/** The entry that is marked: what she has chosen, or else her main card. */
export function markedCard(cards: SavedCard[], choice: CardChoice): number | null {
  const isThere = choice === null || choice === newCardId || cards.some(({ id }) => id === choice);
  if (choice !== undefined && isThere) return choice;
  return (cards.find(({ flagDefault }) => flagDefault) ?? cards[0])?.id ?? newCardId;
}

/** Where the main button leads; the same phase again when something has to be chosen first. */
export function nextPhase(phase: PaymentPhase, hasMethod: boolean, marked: number | null): PaymentPhase {
  if (phase === 'selectMethod' && hasMethod) return 'selectCard';
  if (phase === 'selectCard' && marked === newCardId) return 'addCard';
  if (phase === 'selectCard' && marked !== null) return 'paymentConfirmation';
  return phase;
}

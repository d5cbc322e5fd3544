import { newCardId } from '@/flows/cards/cardRules';
import { type CardChoice, nextPhase, selectedCardId } from './paymentSteps';

const [first, main] = [{ id: 1 }, { id: 2, flagDefault: true }];

it.each<[string, object[], CardChoice, number | null]>([
  ['the default card', [first, main], undefined, 2],
  ['the first card, without a default card', [first, { id: 3 }], undefined, 1],
  ['the entry for a new card, without saved cards', [], undefined, newCardId],
  ['the card that the patient has chosen', [first, main], 1, 1],
  ['the entry for a new card, if the patient has chosen it', [first, main], newCardId, newCardId],
  ['nothing, after the patient has deselected a card', [first, main], null, null],
  ['the default card again, after the chosen one was deleted', [main], 1, 2],
])('the payment selects %s', (_, cards, choice, selectedId) => {
  expect(selectedCardId(cards, choice)).toBe(selectedId);
});

it.each([
  ['selectMethod', false, null, 'selectMethod'],
  ['selectMethod', true, null, 'selectCard'],
  ['selectCard', true, null, 'selectCard'],
  ['selectCard', true, newCardId, 'addCard'],
  ['selectCard', true, 2, 'paymentConfirmation'],
] as const)('%s (method: %s, card: %s) leads to %s', (phase, hasMethod, selectedId, next) => {
  expect(nextPhase(phase, hasMethod, selectedId)).toBe(next);
});

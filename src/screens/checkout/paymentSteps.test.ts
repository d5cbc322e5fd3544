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
  ['stays at the methods until the patient has chosen one', 'selectMethod', false, null, 'selectMethod'],
  ['leads from the chosen method to the cards', 'selectMethod', true, null, 'selectCard'],
  ['stays at the cards until the patient has chosen one', 'selectCard', true, null, 'selectCard'],
  ['leads from the entry for a new card to its form', 'selectCard', true, newCardId, 'addCard'],
  ['leads from the chosen card to the confirmation', 'selectCard', true, 2, 'paymentConfirmation'],
] as const)('the main button %s', (_, phase, hasMethod, selectedId, next) => {
  expect(nextPhase(phase, hasMethod, selectedId)).toBe(next);
});

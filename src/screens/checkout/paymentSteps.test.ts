import { newCardId } from '@/flows/cards/cardRules';
import { type CardChoice, markedCard, nextPhase } from './paymentSteps';

const [first, main] = [{ id: 1 }, { id: 2, flagDefault: true }];

it.each<[string, object[], CardChoice, number | null]>([
  ['her main card', [first, main], undefined, 2],
  ['without one, the first', [first, { id: 3 }], undefined, 1],
  ['without any card, a new one', [], undefined, newCardId],
  ['what she has chosen', [first, main], 1, 1],
  ['a new card in spite of saved ones', [first, main], newCardId, newCardId],
  ['nothing, once she has taken her choice back', [first, main], null, null],
  ['her main card again, when the chosen one was deleted', [main], 1, 2],
])('marked is %s', (_, cards, choice, marked) => {
  expect(markedCard(cards, choice)).toBe(marked);
});

it.each([
  ['selectMethod', false, null, 'selectMethod'],
  ['selectMethod', true, null, 'selectCard'],
  ['selectCard', true, null, 'selectCard'],
  ['selectCard', true, newCardId, 'addCard'],
  ['selectCard', true, 2, 'paymentConfirmation'],
] as const)('%s (method: %s, card: %s) leads to %s', (phase, hasMethod, marked, next) => {
  expect(nextPhase(phase, hasMethod, marked)).toBe(next);
});

import { maskedContact } from './code/maskedContact';
import { mayBeSent, strengthOf } from './password/passwordRules';
import { operatorChips, planChips } from './plan/planChips';
import { backFrom } from './shell/backFrom';

it.each([
  ['the way of a plan', 10, true, 9, true],
  ['without a plan, past the steps for one', 10, false, 6, false],
  ['from the terms, however they were reached', 11, false, 10, false],
  ['the question for a plan opens again', 6, false, 5, true],
])('back: %s', (_, step, hasHealthInsurance, before, isOpen) => {
  expect(backFrom({ step, hasHealthInsurance })).toEqual({ step: before, hasHealthInsurance: isOpen });
});

it.each([
  ['SMS', 'ana@example.com', '(11) *****-5678'],
  ['EMAIL', 'beatriz@example.com', 'b*****@example.com'],
  ['EMAIL', 'ana@example.com', 'an*****@example.com'],
] as const)('%s to %s is told as %s', (channel, email, told) => {
  expect(maskedContact(channel, { email, phone: '(11) 91234-5678' })).toBe(told);
});

const plans = ['Saúde Total', 'Vida', undefined, 'Mais Saude', 'a', 'b', 'c', 'd', 'e', 'f', 'g'].map(
  (nome, idClinica) => ({ idClinica, nome: nome?.length === 1 ? `Saúde ${nome}` : nome }),
);
const names = (chips: { nome?: string }[]) => chips.map(({ nome }) => nome);

it.each([
  ['nothing typed, nothing offered', '', undefined, []],
  ['accents and capitals make no difference', 'SAÚDE T', undefined, ['Saúde Total']],
  ['accents that stand alone neither', 'saude´ ^total', undefined, ['Saúde Total']],
  ['the chosen plan stays first, also where it does not match', 'total', 1, ['Vida', 'Saúde Total']],
])('plans: %s', (_, text, chosen, offered) => {
  expect(names(planChips(plans, text, chosen === undefined ? undefined : plans[chosen]))).toEqual(offered);
});

it('eight plans are offered beside the chosen one, and eight operators with it', () => {
  expect(planChips(plans, 'saude')).toHaveLength(8);
  expect(planChips(plans, 'saude', plans[1])).toHaveLength(9);
  expect(planChips(plans, 'saude', plans[0])).toHaveLength(8);
  expect(names(operatorChips(plans, plans[3])).slice(0, 2)).toEqual(['Mais Saude', 'Saúde Total']);
  expect(operatorChips(plans, plans[10])).toHaveLength(8);
});

it.each([
  ['', 0, false],
  ['Ab1@', 0, false],
  ['abcdefgh', 1, false],
  ['1234:5678', 1, false],
  ['        ', 0, false],
  ['abcd1234', 2, true],
  ['ábcd1234', 3, true],
] as const)('the password "%s" has the strength %i', (password, strength, isEnough) => {
  expect(strengthOf(password)).toBe(strength);
  expect(mayBeSent(password, password)).toBe(isEnough);
  expect(mayBeSent(password, `${password} `)).toBe(false);
});

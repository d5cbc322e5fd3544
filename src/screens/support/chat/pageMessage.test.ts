import { type Wish, wishOf } from './pageMessage';

it.each<[string, string, Wish]>([
  ['the page is there', '{"carregado":true}', { isBusy: false }],
  ['the page is there and works on', '{"carregado":true,"loading":true}', { isBusy: true }],
  ['the talk is over, whatever else is said', '{"fechar":true,"goBack":true}', { exit: 'close' }],
  ['the patient wants back', '{"goBack":true,"loading":false}', { exit: 'back', isBusy: false }],
  ['a text', 'Olá', {}],
  ['a value that is no record', 'null', {}],
  ['nothing', '', {}],
])('%s', (_, text, wish) => {
  expect(wishOf(text)).toEqual(wish);
});

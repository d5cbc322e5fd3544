import { type PageRequest, pageRequestIn } from './pageMessage';

it.each<[string, string, PageRequest]>([
  ['removes the loader when the page has loaded', '{"carregado":true}', { isBusy: false }],
  [
    'shows the loader when the page has loaded but is still busy',
    '{"carregado":true,"loading":true}',
    { isBusy: true },
  ],
  [
    'closes the chat when it has ended, even if the message also asks to go back',
    '{"fechar":true,"goBack":true}',
    { exit: 'close' },
  ],
  ['goes back when the patient wants to', '{"goBack":true,"loading":false}', { exit: 'back', isBusy: false }],
  ['ignores a text', 'Olá', {}],
  ['ignores a value that is not an object', 'null', {}],
  ['ignores an empty message', '', {}],
])('%s', (_, text, request) => {
  expect(pageRequestIn(text)).toEqual(request);
});

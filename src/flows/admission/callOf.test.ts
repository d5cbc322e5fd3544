import { callOf } from './callOf';

it.each([
  ['names no provider while the token of a video call is missing', 'VONAGE', undefined, undefined],
  ['names the provider as soon as the token has arrived', 'VONAGE', 'room', 'VONAGE'],
  ['needs no token for a call on a web page', 'TORVIX', undefined, 'TORVIX'],
])('%s', (_, tipoMeeting, tokenChamada, provider) => {
  expect(callOf({ chamada: { tipoMeeting, tokenChamada } }, false).tipoMeeting).toBe(provider);
});

import { Linking } from 'react-native';
import { mayOpen } from './mayOpen';

it.each([
  ['https://help.example/questions', true, false],
  ['about:blank', true, false],
  ['tel:+5511900000001', false, true],
  ['http://help.example', false, true],
  ['javascript:alert(1)', false, false],
  ['intent://pay#Intent;end', false, false],
])('%s opens in the chat: %s, on the phone: %s', (url, inChat, onPhone) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpen(url)).toBe(inChat);
  expect(openURL.mock.calls).toEqual(onPhone ? [[url]] : []);
  openURL.mockRestore();
});

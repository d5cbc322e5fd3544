import { Linking } from 'react-native';
import { mayOpenInFrame } from './mayOpenInFrame';

it.each([
  ['another page', 'https://partner.example/plans', true, false],
  ['a number to call', 'tel:+5511900000001', false, true],
  ['a conversation', 'whatsapp://send?phone=5511900000001', false, true],
  ['a link into another app', 'intent://pay#Intent;end', false, false],
])('%s (%s) opens in the page: %s, on the phone: %s', (_, url, inPage, onPhone) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpenInFrame(url)).toBe(inPage);
  expect(openURL.mock.calls).toEqual(onPhone ? [[url]] : []);
  openURL.mockRestore();
});

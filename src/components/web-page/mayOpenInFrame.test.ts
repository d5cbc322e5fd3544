import { Linking } from 'react-native';
import { mayOpenInFrame } from './mayOpenInFrame';

it.each([
  ['opens another page in the frame', 'https://partner.example/plans', true, false],
  ['opens a phone number in the app for calls', 'tel:+5511900000001', false, true],
  ['opens a conversation in the messenger', 'whatsapp://send?phone=5511900000001', false, true],
  ['does not open a link that could start any app', 'intent://pay#Intent;end', false, false],
])('%s', (_, url, inFrame, inOtherApp) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpenInFrame(url)).toBe(inFrame);
  expect(openURL.mock.calls).toEqual(inOtherApp ? [[url]] : []);
  openURL.mockRestore();
});

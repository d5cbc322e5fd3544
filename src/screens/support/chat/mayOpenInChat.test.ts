import { Linking } from 'react-native';
import { environment } from '@/core/environment';
import { mayOpenInChat } from './mayOpenInChat';

beforeEach(() => {
  jest.replaceProperty(environment, 'supportChatUrl', 'https://support.example/chat');
});

it.each([
  ['opens the next page of the chat inside it', 'https://support.example/talk', true, false],
  ['opens a page that the chat creates inside it', 'about:blank', true, false],
  ['opens a page of another site outside the app', 'https://help.example/questions', false, true],
  ['opens a phone number outside the app', 'tel:+5511900000001', false, true],
  ['does not run a script', 'javascript:alert(1)', false, false],
  ['does not open an app by its intent', 'intent://pay#Intent;end', false, false],
])('%s', (_, url, inChat, isOutside) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpenInChat(url, true)).toBe(inChat);
  expect(openURL.mock.calls).toEqual(isOutside ? [[url]] : []);
  openURL.mockRestore();
});

it('allows redirects to another site while the chat is opening', () => {
  expect(mayOpenInChat('https://chat.example/talk', false)).toBe(true);
});

import { Linking } from 'react-native';
import { environment } from '@/core/environment';
import { mayOpenInChat } from './mayOpenInChat';

beforeEach(() => {
  jest.replaceProperty(environment, 'supportChatUrl', 'https://support.example/chat');
});

it.each([
  ['the next page of the chat', 'https://support.example/talk', true, false],
  ['a page that the chat creates', 'about:blank', true, false],
  ['a page of another site', 'https://help.example/questions', false, true],
  ['a phone number', 'tel:+5511900000001', false, true],
  ['a script', 'javascript:alert(1)', false, false],
  ['an app', 'intent://pay#Intent;end', false, false],
])('%s (%s) opens in the chat: %s, on the phone: %s', (_, url, inChat, onPhone) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpenInChat(url, true)).toBe(inChat);
  expect(openURL.mock.calls).toEqual(onPhone ? [[url]] : []);
  openURL.mockRestore();
});

it('allows redirects to another site while the chat is opening', () => {
  expect(mayOpenInChat('https://chat.example/talk', false)).toBe(true);
});

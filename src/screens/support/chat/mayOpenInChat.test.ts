import { Linking } from 'react-native';
import { environment } from '@/core/environment';
import { mayOpenInChat } from './mayOpenInChat';

beforeEach(() => {
  jest.replaceProperty(environment, 'supportChatUrl', 'https://support.example/chat');
});

it.each([
  ['the next page of the chat', 'https://support.example/talk', true, false],
  ['a page of its own making', 'about:blank', true, false],
  ["somebody else's page", 'https://help.example/questions', false, true],
  ['a number to call', 'tel:+5511900000001', false, true],
  ['a script', 'javascript:alert(1)', false, false],
  ['an app', 'intent://pay#Intent;end', false, false],
])('%s (%s) opens in the chat: %s, on the phone: %s', (_, url, inChat, onPhone) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  expect(mayOpenInChat(url, true)).toBe(inChat);
  expect(openURL.mock.calls).toEqual(onPhone ? [[url]] : []);
  openURL.mockRestore();
});

it('where the address of the chat leads on elsewhere, the chat opens there', () => {
  expect(mayOpenInChat('https://chat.example/talk', false)).toBe(true);
});

import { Linking } from 'react-native';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { isSameOrigin } from '@/core/environment/isSameOrigin';
import { supportAddress } from './supportAddress';

const isOwnPage = (url: string) => /^(about|blob|data):/i.test(url);
const isForThePhone = (url: string) => /^(https?|tel|mailto|whatsapp):/i.test(url);

/**
 * Whether an address opens in the chat's own frame. Once somebody talks there, other people's pages go to the phone:
 * they would take the place of the chat, with no way back to it.
 */
export function mayOpenInChat(url: string, isChatOpen: boolean): boolean {
  if (isOwnPage(url) || isSameOrigin(url, supportAddress())) return true;
  if (!isChatOpen && isSafeAddress(url)) return true;
  if (isForThePhone(url)) Linking.openURL(url).catch(() => {});
  return false;
}

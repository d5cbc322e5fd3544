import { Linking } from 'react-native';
import { isSafeAddress } from '@/core/environment/isSafeAddress';
import { isSameOrigin } from '@/core/environment/isSameOrigin';
import { supportAddress } from './supportAddress';

const isOwnPage = (url: string) => /^(about|blob|data):/i.test(url);
const opensOutside = (url: string) => /^(https?|tel|mailto|whatsapp):/i.test(url);

/**
 * Whether an address may open inside the chat. Once the chat is open, links to other sites open outside the app.
 * Inside, they would replace the chat, and there would be no way back to it.
 */
export function mayOpenInChat(url: string, isChatOpen: boolean): boolean {
  if (isOwnPage(url) || isSameOrigin(url, supportAddress())) return true;
  if (!isChatOpen && isSafeAddress(url)) return true;
  // Opening fails if the phone has no app for the address. The chat then simply stays open.
  if (opensOutside(url)) Linking.openURL(url).catch(() => {});
  return false;
}

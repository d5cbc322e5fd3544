import { Linking } from 'react-native';
import { isSafeAddress } from '@/core/environment/isSafeAddress';

const isOwnPage = (url: string) => /^(about|blob|data):/i.test(url);
const isForThePhone = (url: string) => /^(http|tel|mailto|whatsapp):/i.test(url);

/** Links open in the chat's own frame. One that would only break it goes to the phone, as a number to call does. */
export function mayOpen(url: string): boolean {
  if (isSafeAddress(url) || isOwnPage(url)) return true;
  if (isForThePhone(url)) Linking.openURL(url).catch(() => {});
  return false;
}

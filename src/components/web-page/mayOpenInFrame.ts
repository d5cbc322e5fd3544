import { openInOtherApp } from '@/flows/web-office/openAddress';

const isPage = (url: string) => /^(https?|about|blob|data):/i.test(url);
const isForThePhone = (url: string) => /^(tel|mailto|sms|whatsapp):/i.test(url);

/**
 * Whether an address opens in the frame of somebody else's page. A frame that is sent to a number to call, or into
 * another app, finds nothing there and loses the page.
 */
export function mayOpenInFrame(url: string): boolean {
  if (isForThePhone(url)) openInOtherApp(url);
  return isPage(url);
}

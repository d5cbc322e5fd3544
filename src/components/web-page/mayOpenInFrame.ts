import { openInOtherApp } from '@/flows/web-office/openAddress';

const isPage = (url: string) => /^(https?|about|blob|data):/i.test(url);
const isForThePhone = (url: string) => /^(tel|mailto|sms|whatsapp):/i.test(url);

/**
 * Whether an address may open in the frame of an external page. Phone numbers and messages open in their own app
 * instead: in the frame, they would replace the page with an error.
 */
export function mayOpenInFrame(url: string): boolean {
  if (isForThePhone(url)) openInOtherApp(url);
  return isPage(url);
}

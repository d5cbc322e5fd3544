import { environment } from '@/core/environment';
import { isSameOrigin } from '@/core/environment/isSameOrigin';

/** Where the chat is. Outside the local platform it never goes over an open line. */
export function supportAddress(): string {
  const { supportChatUrl, localPlatform } = environment;
  if (supportChatUrl.includes('https') || isSameOrigin(supportChatUrl, localPlatform)) return supportChatUrl;
  return supportChatUrl.replace('http', 'https');
}

import { environment } from '@/core/environment';
import { isSameOrigin } from '@/core/environment/isSameOrigin';

/** The address of the chat. It always uses HTTPS, except on the local platform. */
export function supportAddress(): string {
  const { supportChatUrl, localPlatform } = environment;
  if (supportChatUrl.includes('https') || isSameOrigin(supportChatUrl, localPlatform)) return supportChatUrl;
  return supportChatUrl.replace('http', 'https');
}

import { environment } from '@/core/environment';

const { brand, linkHosts, localPlatform } = environment;

/** Whether a link has one of the app's own addresses. Anybody can send the app a link with another address. */
export function isOwnLink(link: string): boolean {
  if (localPlatform && link.startsWith(`${localPlatform}/`)) return true;
  const [, scheme = '', host = ''] = /^([^:/]+):\/\/([^/]+)\//.exec(link) ?? [];
  // The URL scheme of each brand is its name.
  return ['https', brand].includes(scheme.toLowerCase()) && linkHosts.includes(host.toLowerCase());
}

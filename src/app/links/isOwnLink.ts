import { environment } from '@/core/environment';

const { brand, linkHosts, localPlatform } = environment;

/** Whether a link has one of the app's own addresses. Other apps and web pages can open this app with any link. */
export function isOwnLink(link: string): boolean {
  if (localPlatform && link.startsWith(`${localPlatform}/`)) return true;
  const [, scheme = '', host = ''] = /^([^:/]+):\/\/([^/]+)\//.exec(link) ?? [];
  // The URL scheme of each brand is its name.
  return ['https', brand].includes(scheme.toLowerCase()) && linkHosts.includes(host.toLowerCase());
}

import { environment } from '@/core/environment';

const { brand, linkHosts, localPlatform } = environment;

/** Whether a link comes from an address of the app's own: anybody can hand the app any other one. */
export function isOwnLink(link: string): boolean {
  if (localPlatform && link.startsWith(`${localPlatform}/`)) return true;
  const [, scheme = '', host = ''] = /^([^:/]+):\/\/([^/]+)\//.exec(link) ?? [];
  // Each brand's scheme is its own name.
  return ['https', brand].includes(scheme.toLowerCase()) && linkHosts.includes(host.toLowerCase());
}

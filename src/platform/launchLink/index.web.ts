import type { LaunchLink } from './types';

/**
 * The address as a link. Null if it is only the app's root. Removes the link from the address, because a reload
 * would open it again.
 */
function takeLink(): string | null {
  const { href, pathname, search, hash } = location;
  if (pathname === '/' && !search && !hash) return null;
  history.replaceState(null, '', '/');
  return href;
}

let launchLink: string | null | undefined;

export const { readLaunchLink, isRedelivery, watchLinks }: LaunchLink = {
  async readLaunchLink() {
    if (launchLink === undefined) launchLink = takeLink();
    return launchLink;
  },
  // A link is removed from the address as soon as it is read.
  isRedelivery: () => false,
  watchLinks(listener) {
    const report = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    addEventListener('popstate', report);
    return () => removeEventListener('popstate', report);
  },
};

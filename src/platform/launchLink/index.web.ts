import type { LaunchLink } from './types';

/** The address as a link, or null for the bare app. A link is taken off, or a reload would open it again. */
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
  // A link is taken off the address once it has been read.
  isRedelivery: () => false,
  watchLinks(listener) {
    const tell = () => {
      const link = takeLink();
      if (link) listener(link);
    };
    addEventListener('popstate', tell);
    return () => removeEventListener('popstate', tell);
  },
};

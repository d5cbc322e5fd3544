import { Linking } from 'react-native';
import type { LaunchLink } from './types';

export const { readLaunchLink, watchLinks }: LaunchLink = {
  readLaunchLink: () => Linking.getInitialURL(),
  watchLinks(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};

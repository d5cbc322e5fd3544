import type { Connectivity } from './types';

export const { watchConnectivity, isConnected }: Connectivity = {
  watchConnectivity(listener) {
    const tell = () => listener(navigator.onLine);
    addEventListener('online', tell);
    addEventListener('offline', tell);
    tell();
    return () => {
      removeEventListener('online', tell);
      removeEventListener('offline', tell);
    };
  },
  isConnected: async () => navigator.onLine,
};

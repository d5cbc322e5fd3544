import type { Connectivity } from './types';

export const { watchConnectivity, isConnected }: Connectivity = {
  watchConnectivity(listener) {
    const report = () => listener(navigator.onLine);
    addEventListener('online', report);
    addEventListener('offline', report);
    report();
    return () => {
      removeEventListener('online', report);
      removeEventListener('offline', report);
    };
  },
  isConnected: async () => navigator.onLine,
};

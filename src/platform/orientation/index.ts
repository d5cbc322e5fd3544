import type { OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './types';

async function lock(name: keyof typeof OrientationLock) {
  const { lockAsync, OrientationLock: locks } = await import('expo-screen-orientation');
  // Android rejects this while the app has no window. There is nothing to lock then.
  await lockAsync(locks[name]).catch(() => {});
}

export const { lockPortrait, lockLandscape, followDevice }: Orientation = {
  lockPortrait: () => lock('PORTRAIT_UP'),
  lockLandscape: () => lock('LANDSCAPE'),
  followDevice: () => lock('DEFAULT'),
};

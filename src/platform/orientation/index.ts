import type { OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './types';

async function lock(way: keyof typeof OrientationLock) {
  const { lockAsync, OrientationLock: ways } = await import('expo-screen-orientation');
  await lockAsync(ways[way]).catch(() => {});
}

export const { lockPortrait, lockLandscape, followDevice }: Orientation = {
  lockPortrait: () => lock('PORTRAIT_UP'),
  lockLandscape: () => lock('LANDSCAPE'),
  followDevice: () => lock('DEFAULT'),
};

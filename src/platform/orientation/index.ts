import type { Orientation } from './types';

export const { lockPortrait }: Orientation = {
  async lockPortrait() {
    const { lockAsync, OrientationLock } = await import('expo-screen-orientation');
    await lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
  },
};

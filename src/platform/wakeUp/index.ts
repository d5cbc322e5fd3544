import { requireOptionalNativeModule } from 'expo';
import type { WakeUp } from './types';

/** Android only. iOS lets no app come to the front by itself. */
const starter = requireOptionalNativeModule<Required<WakeUp>>('ActivityStarter');

export const { wakeUpApp, bringToFront, askForDisplayOverOtherAppsPermission, showOverLockScreen }: WakeUp = {
  wakeUpApp: async (options = {}) => (await starter?.wakeUpApp(options)) ?? false,
  bringToFront: async () => starter?.bringToFront(),
  askForDisplayOverOtherAppsPermission: async () =>
    (await starter?.askForDisplayOverOtherAppsPermission()) ?? false,
  showOverLockScreen: (isShown) => starter?.showOverLockScreen(isShown),
};

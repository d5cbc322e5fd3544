import { noteStep } from '../browserDevice/state';
import type { WakeUp } from './types';

/** A running page is always awake. */
export const { wakeUpApp, bringToFront, askForDisplayOverOtherAppsPermission, showOverLockScreen }: WakeUp = {
  async wakeUpApp() {
    noteStep('app woken up');
    return true;
  },
  bringToFront: async () => noteStep('app brought to the front'),
  askForDisplayOverOtherAppsPermission: async () => false,
  showOverLockScreen: () => {},
};

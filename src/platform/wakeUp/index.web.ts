import { recordStep } from '../browserDevice/state';
import type { WakeUp } from './types';

/** A running page is always awake. */
export const { wakeUpApp, bringToFront, askForDisplayOverOtherAppsPermission, showOverLockScreen }: WakeUp = {
  async wakeUpApp() {
    recordStep('app woken up');
    return true;
  },
  bringToFront: async () => recordStep('app brought to the front'),
  askForDisplayOverOtherAppsPermission: async () => false,
  showOverLockScreen: () => {},
};

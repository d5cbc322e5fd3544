import { recordStep } from '../browserDevice/state';
import type { Ringtone } from './types';

let isRinging = false;

export const { startRinging, stopRinging }: Ringtone = {
  startRinging() {
    isRinging = true;
    recordStep('ringing starts');
  },
  stopRinging() {
    if (isRinging) recordStep('ringing stops');
    isRinging = false;
  },
};

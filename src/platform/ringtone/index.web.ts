import { noteStep } from '../browserDevice/state';
import type { Ringtone } from './types';

let isRinging = false;

export const { startRinging, stopRinging }: Ringtone = {
  startRinging() {
    isRinging = true;
    noteStep('ringing starts');
  },
  stopRinging() {
    if (isRinging) noteStep('ringing stops');
    isRinging = false;
  },
};

import { Vibration } from 'react-native';
import { longestRinging } from './longestRinging';
import type { Ringtone } from './types';

let isRinging = false;

const loadSound = async () => (await import('react-native-incall-manager')).default;

export const { startRinging, stopRinging }: Ringtone = {
  startRinging() {
    isRinging = true;
    // The system measures the time, because the app's own timers stop as soon as the patient turns off the screen.
    Vibration.vibrate(longestRinging);
    loadSound().then((sound) => {
      // 0 stands for "no vibration pattern": the phone vibrates already.
      if (isRinging) sound.startRingtone('_DEFAULT_', 0, 'default', longestRinging / 1000);
    });
  },
  stopRinging() {
    if (!isRinging) return;
    isRinging = false;
    Vibration.cancel();
    loadSound().then((sound) => sound.stopRingtone());
  },
};

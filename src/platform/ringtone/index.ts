import { Vibration } from 'react-native';
import { longestRinging } from './longestRinging';
import type { Ringtone } from './types';

let isRinging = false;

const loadSound = async () => (await import('react-native-incall-manager')).default;

export const { startRinging, stopRinging }: Ringtone = {
  startRinging() {
    isRinging = true;
    // The system counts the time. The app's own timers stand still as soon as she turns the screen off.
    Vibration.vibrate(longestRinging);
    loadSound().then((sound) => {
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

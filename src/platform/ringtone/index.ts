import { Vibration } from 'react-native';
import type { Ringtone } from './types';

let isRinging = false;

const loadSound = async () => (await import('react-native-incall-manager')).default;

export const { startRinging, stopRinging }: Ringtone = {
  startRinging() {
    isRinging = true;
    Vibration.vibrate([0, 5000], true);
    loadSound().then((sound) => {
      if (isRinging) sound.startRingtone('_DEFAULT_', 0, 'default', 0);
    });
  },
  stopRinging() {
    if (!isRinging) return;
    isRinging = false;
    Vibration.cancel();
    loadSound().then((sound) => sound.stopRingtone());
  },
};

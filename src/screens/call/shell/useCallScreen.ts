import { useEffect } from 'react';
import { preventGoBack } from '@/core/navigation';
import { callDisplay } from '@/platform/callDisplay';
import { useKeepScreenOn } from '@/platform/keepAwake';
import { stopRinging } from '@/platform/ringtone';
import { showOverLockScreen } from '@/platform/wakeUp';

/**
 * The common part of all call screens: the patient cannot go back, the phone stays awake, and the call is shown above
 * the lock screen.
 */
export function useCallScreen(navigation: Parameters<typeof preventGoBack>[0]) {
  useKeepScreenOn();
  useEffect(() => preventGoBack(navigation), [navigation]);
  useEffect(() => {
    stopRinging();
    // On iPhones, the patient may have answered the system's own call first. If it ended later, it would
    // cut off the sound.
    callDisplay.endAllCalls();
    showOverLockScreen(true);
    return () => showOverLockScreen(false);
  }, []);
}

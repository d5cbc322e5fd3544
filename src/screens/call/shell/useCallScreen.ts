import { useEffect } from 'react';
import { preventGoBack } from '@/core/navigation';
import { callDisplay } from '@/platform/callDisplay';
import { useAwakeScreen } from '@/platform/keepAwake';
import { stopRinging } from '@/platform/ringtone';
import { showOverLockScreen } from '@/platform/wakeUp';

/** What every room of a call does: it can't be left, keeps the phone awake, and stays in front of a locked screen. */
export function useCallScreen(navigation: Parameters<typeof preventGoBack>[0]) {
  useAwakeScreen();
  useEffect(() => preventGoBack(navigation), [navigation]);
  useEffect(() => {
    stopRinging();
    // An iPhone's own call, which she may have answered first, would take the sound along when it ends.
    callDisplay.endAllCalls();
    showOverLockScreen(true);
    return () => showOverLockScreen(false);
  }, []);
}

import { useEffect } from 'react';
import { preventGoBack } from '@/core/navigation';
import { useAwakeScreen } from '@/platform/keepAwake';
import { stopRinging } from '@/platform/ringtone';
import { showOverLockScreen } from '@/platform/wakeUp';

/** What every room of a call does: it can't be left, keeps the phone awake, and stays in front of a locked screen. */
export function useCallScreen(navigation: Parameters<typeof preventGoBack>[0]) {
  useAwakeScreen();
  useEffect(() => preventGoBack(navigation), [navigation]);
  useEffect(() => {
    stopRinging();
    showOverLockScreen(true);
    return () => showOverLockScreen(false);
  }, []);
}

import { Platform } from 'react-native';
import { requestNotices } from '@/platform/permissions';
import { push } from '@/platform/push';
import type { PushNotice } from '@/platform/push/types';
import { stepsFor } from './pushSteps';
import { takeSteps } from './takeSteps';
import { attendanceRinging } from './waitingCall';

type OnRegister = (token: string) => void;
type OnNotice = (notice?: PushNotice) => void;

const ignore = () => {};

/** Handles the platform's push messages while the app runs. Failures here are ignored and not reported. */
export const fcmService = {
  registerAppWithFCM: () => push.registerDevice().catch(ignore),

  /**
   * Subscribes for the whole run. `onRegister` is called with the push token, and again each time the token changes.
   */
  register(onRegister: OnRegister, onNotification: OnNotice, onOpenNotification: OnNotice) {
    // Messages without a notice need no permission, so the token is requested even after a refusal.
    requestNotices()
      .catch(ignore)
      .then(push.getToken)
      .then((token) => token && onRegister(token), ignore);

    push.watchOpened(({ notification }) => onOpenNotification(notification));
    push.watchMessages((message) => {
      const situation = {
        platform: Platform.OS,
        appState: 'active',
        attendanceRinging: attendanceRinging(),
      } as const;
      takeSteps(stepsFor(message, situation), onNotification).catch(ignore);
    });
    push.watchToken(onRegister);
  },
};

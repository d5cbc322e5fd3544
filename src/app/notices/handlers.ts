import type { PushNotice } from '@/platform/push/types';
import { showNotification } from './showNotification';

/** A notice that came while the app was in front is posted again, or nobody would see it. */
export function onNotification(notice?: PushNotice) {
  if (!notice) return;
  showNotification(0, notice.title, notice.body, notice, {
    soundName: 'default',
    playSound: true,
    largeIcon: 'ic_launcher',
    smallIcon: 'ic_launcher',
  });
}

/** A tap brings the app to the front. Which screen follows is for the state of the queue to say. */
export const onOpenNotification = () => {};

/** The home registers the device each time it comes into view, with a new push token. */
export const onRegister = () => {};

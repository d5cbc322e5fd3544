import {
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  registerDeviceForRemoteMessages,
  setAutoInitEnabled,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { Platform } from 'react-native';
import type { Push, PushMessage } from './types';

// The system returns this message only once.
let launchMessage: ReturnType<typeof getInitialNotification> | undefined;

export const push: Push = {
  async registerDevice() {
    if (Platform.OS !== 'ios') return;
    await registerDeviceForRemoteMessages(getMessaging());
    await setAutoInitEnabled(getMessaging(), true);
  },
  getToken: () => getToken(getMessaging()),
  deleteToken: () => deleteToken(getMessaging()),
  watchToken: (listener) => onTokenRefresh(getMessaging(), listener),
  watchMessages: (listener) => onMessage(getMessaging(), (message) => listener(message as PushMessage)),
  watchOpened(listener) {
    launchMessage ??= getInitialNotification(getMessaging());
    launchMessage.then(
      (message) => message && listener(message as PushMessage),
      () => {},
    );
    return onNotificationOpenedApp(getMessaging(), (message) => listener(message as PushMessage));
  },
  handleInBackground(handler) {
    setBackgroundMessageHandler(getMessaging(), (message) => handler(message as PushMessage));
  },
};

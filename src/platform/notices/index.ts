import { Platform } from 'react-native';
import type { Event, Notification } from 'react-native-notify-kit';
import { longestRinging } from '../ringtone/longestRinging';
import type { NoticeRecord, Notices, OpenedNotice } from './types';

const loadKit = async () => {
  const kit = await import('react-native-notify-kit');
  // `platform/push` reports taps on push messages, because it has their data.
  await kit.default.setNotificationConfig({ ios: { handleRemoteNotifications: false } });
  return kit;
};

let loaded: ReturnType<typeof loadKit> | undefined;
const openKit = () => {
  loaded ??= loadKit();
  return loaded;
};

type Kit = Awaited<ReturnType<typeof loadKit>>;

/** The system accepts only texts, numbers and records. */
const serializable = (data: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(data)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, typeof value === 'object' ? (value as object) : String(value)]),
  );

function toNotification(notice: NoticeRecord, kit: Kit): Notification {
  const { id, tag, title, message, isIncomingCall, vibration, largeIcon, smallIcon, soundName } = notice;
  const open = { id: 'default' };
  return {
    ...(id === undefined ? {} : { id: String(id) }),
    title,
    body: message,
    data: serializable((Platform.OS === 'ios' ? notice.userInfo : notice.data) ?? {}),
    android: {
      channelId: notice.channelId,
      importance: kit.AndroidImportance.HIGH,
      autoCancel: notice.autoCancel ?? true,
      pressAction: open,
      ...(tag ? { tag } : {}),
      ...(largeIcon ? { largeIcon } : {}),
      // The system draws only the outline of a small icon. The app's own icon would be a white square.
      ...(smallIcon ? { smallIcon: `${smallIcon}_white` } : {}),
      ...(notice.bigText ? { style: { type: kit.AndroidStyle.BIGTEXT, text: notice.bigText } } : {}),
      ...(notice.vibrate && vibration ? { vibrationPattern: [1, vibration] } : {}),
      ...(notice.playSound ? { sound: soundName ?? 'default' } : {}),
      ...(isIncomingCall
        ? {
            category: kit.AndroidCategory.CALL,
            fullScreenAction: open,
            loopSound: true,
            ongoing: true,
            timeoutAfter: longestRinging,
          }
        : {}),
    },
    ios: {
      ...(notice.playSound ? { sound: soundName ?? 'default' } : {}),
      ...(notice.category ? { categoryId: notice.category } : {}),
    },
  };
}

const toOpened = ({ title, data }: Notification, isAppInFront: boolean): OpenedNotice => ({
  title,
  data,
  isAppInFront,
});

export const notices: Notices = {
  async createChannel(id, name) {
    const { default: kit, AndroidImportance } = await openKit();
    await kit.createChannel({
      id,
      name,
      sound: 'default',
      importance: AndroidImportance.HIGH,
      vibration: true,
    });
  },

  async post(notice) {
    const kit = await openKit();
    await kit.default.displayNotification(toNotification(notice, kit));
  },

  async remove(id) {
    const { default: kit } = await openKit();
    // Android finds a notice with a tag only by its id and the tag.
    const shown = await kit.getDisplayedNotifications();
    const tags = shown.filter((notice) => notice.id === id).map((notice) => notice.notification.android?.tag);
    await Promise.all((tags.length ? tags : [undefined]).map((tag) => kit.cancelNotification(id, tag)));
  },

  async removeAll() {
    await (await openKit()).default.cancelAllNotifications();
  },

  watchOpened(listener) {
    let isWatching = true;
    let stop = () => {};
    openKit().then(async ({ default: kit, EventType }) => {
      if (!isWatching) return;
      const handleEvent = ({ type, detail }: Event, isAppInFront: boolean) => {
        const isOpened = type === EventType.PRESS || type === EventType.ACTION_PRESS;
        if (isWatching && isOpened && detail.notification)
          listener(toOpened(detail.notification, isAppInFront));
      };
      stop = kit.onForegroundEvent((event) => handleEvent(event, true));
      kit.onBackgroundEvent(async (event) => handleEvent(event, false));
      // iOS also reports the notice that started the app as an event.
      const launching = Platform.OS === 'android' ? await kit.getInitialNotification() : null;
      if (launching && isWatching) listener(toOpened(launching.notification, false));
    });
    return () => {
      isWatching = false;
      stop();
    };
  },
};

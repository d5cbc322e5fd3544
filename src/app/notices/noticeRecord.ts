import { ThemeAssets } from '@/core/brand';
import type { NoticeRecord } from '@/platform/notices/types';

export const channelId = 'velmora_push_channel';

type Data = Record<string, unknown>;

type NoticeOptions = {
  tag?: string;
  largeIcon?: string;
  smallIcon?: string;
  /** In milliseconds. */
  vibration?: number;
  category?: string;
  alertAction?: string;
  playSound?: boolean;
  soundName?: string;
};

export type NoticeParts = [
  id: number | string | undefined,
  title?: string,
  message?: string,
  data?: Data,
  options?: NoticeOptions,
];

/** Anybody who sees the phone can read a notice, so it must not contain the patient's session or record. */
const secrets = ['tokenPaciente', 'dadosUsuario'];

const isRecord = (value: unknown): value is Data =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Some messages contain records as JSON text. */
const isSecret = (name: string, value: unknown) =>
  secrets.includes(name) ||
  (!isRecord(value) && secrets.some((secret) => JSON.stringify(value)?.includes(secret)));

const withoutSecrets = (data: Data): Data =>
  Object.fromEntries(
    Object.entries(data)
      .filter(([name, value]) => !isSecret(name, value))
      .map(([name, value]) => [name, isRecord(value) ? withoutSecrets(value) : value]),
  );

export const buildAndroidNotification = (...[id, title, message, data = {}, options = {}]: NoticeParts) => ({
  id,
  tag: options.tag,
  autoCancel: true,
  largeIcon: options.largeIcon || 'ic_launcher',
  smallIcon: options.smallIcon || 'ic_launcher',
  bigText: message || '',
  subText: title || '',
  vibrate: true,
  vibration: options.vibration || 400,
  priority: 'high',
  importance: 'high',
  data: withoutSecrets(data),
});

export const buildIOSNotification = (...[id, title, , data = {}, options = {}]: NoticeParts) => ({
  alertAction: options.alertAction || 'view',
  category: options.category || '',
  title,
  userInfo: { id, item: withoutSecrets(data) },
});

/** The data of a notice for all systems. Each system uses only its own part. */
export const buildNotice = (...parts: NoticeParts): NoticeRecord => {
  const [, title, message, , options = {}] = parts;
  return {
    ...buildAndroidNotification(...parts),
    ...buildIOSNotification(...parts),
    title: title || ThemeAssets.appName,
    message: message || '',
    playSound: options.playSound || false,
    soundName: options.soundName || 'default',
    channelId,
  };
};

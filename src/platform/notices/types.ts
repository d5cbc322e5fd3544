/** A notice of the app. Each system uses the fields that it supports. */
export type NoticeRecord = {
  /** A notice replaces an earlier one with the same id. Without an id, it replaces none. */
  id?: number | string;
  tag?: string;
  title: string;
  message: string;
  channelId: string;
  data?: Record<string, unknown>;
  userInfo?: Record<string, unknown>;
  autoCancel?: boolean;
  largeIcon?: string;
  smallIcon?: string;
  bigText?: string;
  subText?: string;
  vibrate?: boolean;
  /** In milliseconds. */
  vibration?: number;
  playSound?: boolean;
  soundName?: string;
  category?: string;
  /** Rings until it is removed, and fills the screen of a locked phone. */
  isIncomingCall?: boolean;
};

/** A notice of the app itself that the patient has tapped. */
export type OpenedNotice = { title?: string; data?: Record<string, unknown>; isAppInFront: boolean };

export type Notices = {
  /** Android only. Patients see `name` in the settings of the app, and can mute each channel there. */
  createChannel(id: string, name: string): Promise<void>;
  post(notice: NoticeRecord): Promise<void>;
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  /** Subscribes to tapped notices, including the one that started the app. Returns the unsubscribe function. */
  watchOpened(listener: (notice: OpenedNotice) => void): () => void;
};

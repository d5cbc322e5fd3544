/** A notice as the app describes it; each system takes what it has a use for. */
export type NoticeRecord = {
  /** A new notice takes the place of the one with the same id. Without one it stands for itself. */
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
  /** Rings until it is removed, and fills the screen of a phone that lies locked. */
  isIncomingCall?: boolean;
};

export type Channel = { id: string; name: string; sound: string; importance: 4; vibration: boolean };

/** A notice of the app itself that the patient has tapped. */
export type OpenedNotice = { title?: string; data?: Record<string, unknown>; isAppInFront: boolean };

export type Notices = {
  createChannel(channel: Channel): Promise<void>;
  post(notice: NoticeRecord): Promise<void>;
  remove(id: string): Promise<void>;
  removeAll(): Promise<void>;
  /** The notice that started the app included. Returns what ends the watch. */
  watchOpened(listener: (notice: OpenedNotice) => void): () => void;
};

/** Null stands for what the device doesn't tell. */
export type Device = {
  /** "android", "ios" or "web" */
  systemName: string;
  systemVersion: string | null;
  model: string | null;
  /** Who makes the device. */
  maker: string | null;
  appName: string;
  appVersion: string;
  /** The name under which the system knows the app. */
  appId: string | null;
};

/** A value is null if the device does not report it. */
export type Device = {
  /** "android", "ios" or "web" */
  systemName: string;
  systemVersion: string | null;
  model: string | null;
  /** The maker of the device. */
  maker: string | null;
  appName: string;
  appVersion: string;
  /** The id of the app in the system. */
  appId: string | null;
};

export type WakeUp = {
  /**
   * Brings the app to the front, even if it is closed. Resolves to false if the system does not allow it. Then the
   * patient has to be called in another way.
   */
  wakeUpApp(options?: Record<string, string>): Promise<boolean>;
  /** Brings the app back from picture-in-picture or from the background. */
  bringToFront(): Promise<void>;
  /** Asks for the permission to draw over other apps. Resolves to whether the app has it now. */
  askForDisplayOverOtherAppsPermission(): Promise<boolean>;
  /** Shows the app over the lock screen. Allowed only while a call rings or is in progress. */
  showOverLockScreen(isShown: boolean): void;
};

export type WakeUp = {
  /**
   * Brings the app to the front, also when it is closed. False: the system doesn't let it, so the
   * patient has to be called in another way.
   */
  wakeUpApp(options?: Record<string, string>): Promise<boolean>;
  /** From picture-in-picture or from behind other apps. */
  bringToFront(): Promise<void>;
  /** Asks for the right to draw over other apps, and answers whether the app has it now. */
  askForDisplayOverOtherAppsPermission(): Promise<boolean>;
  /** For the length of a call the app may stand in front of a locked screen, and never longer. */
  showOverLockScreen(isShown: boolean): void;
};

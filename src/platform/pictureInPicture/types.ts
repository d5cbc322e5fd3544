export type PictureInPicture = {
  isSupported: boolean;
  /** Shrinks the app to a small window above other apps. */
  enter(size: { width: number; height: number }): void;
  /** Whether the app is such a small window now. Always false on systems without one. */
  useIsSmall(): boolean;
};

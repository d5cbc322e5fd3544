export type PictureInPicture = {
  isSupported: boolean;
  /** Shrinks the app to a small window over the others. */
  enter(size: { width: number; height: number }): void;
  /** Whether the app is such a window now. Where there is none, it never is. */
  useIsSmall(): boolean;
};

type BrowserSheetColors = { controls?: string; bar?: string };

export type BrowserSheet = {
  /** Shows a page over the app. False: it can't be shown; true comes on some phones only once it is closed. */
  openInSheet(address: string, colors?: BrowserSheetColors): Promise<boolean>;
  closeSheet(): Promise<void>;
};

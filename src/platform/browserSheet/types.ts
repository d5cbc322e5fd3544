type BrowserSheetColors = { controls?: string; bar?: string };

export type BrowserSheet = {
  /**
   * Shows a page above the app. Resolves to false if it cannot be shown. Some phones resolve only when the
   * page is closed.
   */
  openInSheet(address: string, colors?: BrowserSheetColors): Promise<boolean>;
  closeSheet(): Promise<void>;
};

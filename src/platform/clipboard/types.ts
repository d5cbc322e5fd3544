export type Clipboard = {
  /** Copies a text. Resolves to false if the device refuses it. */
  copyText(text: string): Promise<boolean>;
};

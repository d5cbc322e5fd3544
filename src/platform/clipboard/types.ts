export type Clipboard = {
  /** Puts a text where the patient can paste it from. False where that is refused. */
  copyText(text: string): Promise<boolean>;
};

export type Announcer = {
  /** Makes the screen reader of a phone say a text. Browsers read live regions by themselves. */
  announce(text: string): void;
};

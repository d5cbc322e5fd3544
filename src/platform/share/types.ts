export type Share = {
  /** Shares a text with another app. Browsers that cannot share copy the address instead. */
  shareText(text: { message: string; url: string }): Promise<'shared' | 'copied'>;
};

export type Share = {
  /** Hands a text to another app. A browser that can't do that copies it instead. */
  shareText(text: { message: string; url: string }): Promise<'shared' | 'copied'>;
};

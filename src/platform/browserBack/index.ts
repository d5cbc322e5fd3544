import type { BrowserBack } from './types';

export const { watchBrowserBack }: BrowserBack = { watchBrowserBack: () => () => {} };

import type { ReadingStart } from './types';

export const { useReadingStart }: ReadingStart = { useReadingStart: () => {} };

import type { StreamInfo } from './types';

/** The vendor's clients report width and height as one value. */
export const streamChange = (property: string, value: unknown): Partial<StreamInfo> =>
  property === 'videoDimensions' ? (value as { width?: number; height?: number }) : { [property]: value };

import type { StreamInfo } from './types';

/** The vendor's clients tell the two sides of a picture as one value. */
export const streamChange = (property: string, value: unknown): Partial<StreamInfo> =>
  property === 'videoDimensions' ? (value as { width?: number; height?: number }) : { [property]: value };

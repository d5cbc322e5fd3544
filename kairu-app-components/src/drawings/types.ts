import type { Tints } from '../theme';

/** What `KairuSvgImage` hands a drawing to paint itself with, beside its size. */
export type DrawingProps = {
  width?: number | string;
  height?: number | string;
  /** The main paint. */
  fill?: string;
} & Partial<Tints>;

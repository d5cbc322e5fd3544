import type { Tints } from '../theme';

/** Properties of a drawing. `KairuSvgImage` sets the colours. */
export type DrawingProps = {
  width?: number | string;
  height?: number | string;
  /** The main colour. */
  fill?: string;
} & Partial<Tints>;

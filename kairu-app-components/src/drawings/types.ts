type Step = 100 | 200 | 300 | 400 | 500;

/** What `KairuSvgImage` hands a drawing to paint itself with, beside its size. */
export type DrawingProps = {
  width?: number | string;
  height?: number | string;
  /** The main paint. */
  fill?: string;
} & Partial<Record<`${'primary' | 'secondary'}${Step}`, string>>;

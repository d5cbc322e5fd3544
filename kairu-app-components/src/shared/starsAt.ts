type Strip = { width: number; starCount: number; minimumStars: number };

/**
 * The number of stars for a finger at `x`: the star below the finger and all before it, never half a star. Undefined
 * to the right of the strip.
 */
export function starsAt(x: number, { width, starCount, minimumStars }: Strip): number | undefined {
  if (width <= 0 || x > width) return undefined;
  return Math.max(minimumStars, Math.ceil((x * starCount) / width));
}

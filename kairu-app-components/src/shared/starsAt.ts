type Strip = { width: number; starCount: number; minimumStars: number };

/**
 * The stars that a finger `x` from the left end of a strip gives: the star under it and all before it,
 * never half a one. Right of the strip there is none to give.
 */
export function starsAt(x: number, { width, starCount, minimumStars }: Strip): number | undefined {
  if (width <= 0 || x > width) return undefined;
  return Math.max(minimumStars, Math.ceil((x * starCount) / width));
}

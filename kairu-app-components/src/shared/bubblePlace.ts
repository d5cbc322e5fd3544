/** Minimum distance from the bubble to the edge of the screen. */
export const screenMargin = 16;
/** Distance from the bubble to its control. */
const gap = 10;

export type Side = 'below' | 'above';

type Place = { top: number; side?: Side };

/**
 * Places the bubble on the preferred side of the control, else on the other side. Without enough space on either side,
 * the bubble covers the control.
 */
export function bubblePlace(
  control: { y: number; height: number },
  height: number,
  windowHeight: number,
  preferred: Side = 'below',
): Place {
  const tops = { below: control.y + control.height + gap, above: control.y - gap - height };
  const lowest = windowHeight - screenMargin - height;
  const side = [preferred, 'below' as const, 'above' as const].find(
    (one) => tops[one] >= screenMargin && tops[one] <= lowest,
  );
  return side ? { top: tops[side], side } : { top: Math.max(screenMargin, lowest) };
}

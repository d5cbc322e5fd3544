/** What stays free between a bubble and the edge of the screen. */
export const edge = 16;
const gap = 10;

type Place = { top: number; side?: 'below' | 'above' };

/** Below the control where there is room, else above it, and over it when the letters are very large. */
export function bubblePlace(
  control: { y: number; height: number },
  height: number,
  windowHeight: number,
): Place {
  const below = control.y + control.height + gap;
  if (below + height + edge <= windowHeight) return { top: below, side: 'below' };
  const above = control.y - gap - height;
  if (above >= edge) return { top: above, side: 'above' };
  return { top: Math.max(edge, windowHeight - edge - height) };
}

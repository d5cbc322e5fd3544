/**
 * The three days to show side by side: the chosen day between its neighbours, or at one end if it is the
 * first or last day.
 */
export function daysAround(days: string[], chosen: string): string[] {
  const index = Math.max(0, days.indexOf(chosen));
  const start = Math.min(Math.max(0, index - 1), Math.max(0, days.length - 3));
  return days.slice(start, start + 3);
}

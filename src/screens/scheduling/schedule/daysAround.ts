/** The three days that stand side by side: the chosen one between its neighbours, as far as there are any. */
export function daysAround(days: string[], chosen: string): string[] {
  const index = Math.max(0, days.indexOf(chosen));
  const start = Math.min(Math.max(0, index - 1), Math.max(0, days.length - 3));
  return days.slice(start, start + 3);
}

/** What was measured, what it is held against, and how often the second may fit into the first. */
export type Row = [what: string, value: number, yardstick: number, goal: number];

/** Measures in rounds, and tells what all of them together say. */
export type Part = { round: () => Promise<void>; rows: () => Row[]; rounds?: number };

/** Times are in milliseconds, memory is in bytes. */
const figure = (value: number) =>
  value > 1e6 ? `${(value / 1e6).toFixed(1)} MB` : `${Math.round(value)} ms`;

export function printTable(rows: Row[]) {
  console.table(
    Object.fromEntries(
      rows.map(([what, value, yardstick, goal]) => {
        const ratio = value / yardstick;
        const isMet = ratio <= goal ? 'yes' : 'NO';
        return [
          what,
          { is: figure(value), yardstick: figure(yardstick), ratio: ratio.toFixed(2), goal, isMet },
        ];
      }),
    ),
  );
}

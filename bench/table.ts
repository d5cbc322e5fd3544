import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type Figures, type Goal, goals } from './goals';

/** The results of the last run. The next run prints the difference. */
const lastRun = join(__dirname, '../dist/bench.json');

const readLastRun = (): Figures => (existsSync(lastRun) ? JSON.parse(readFileSync(lastRun, 'utf8')) : {});

/** Times are in milliseconds, memory is in bytes. */
const withUnit = (value: number) =>
  value > 1e6 ? `${(value / 1e6).toFixed(1)} MB` : `${Math.round(value)} ms`;

const rowsOf = (figures: Figures) =>
  (Object.keys(goals) as (keyof Figures)[]).flatMap((name) => {
    const goal: Goal = goals[name];
    const figure = figures[name];
    return figure
      ? [{ name, goal, value: figure[0], yardstick: figure[1], ratio: figure[0] / figure[1] }]
      : [];
  });

/** Prints all results beside their goals, and saves them for the comparison with the next run. */
export function printTable(figures: Figures) {
  const before = readLastRun();
  const rows = rowsOf(figures).map(({ name, goal, value, yardstick, ratio }) => {
    const last = before[name]?.[0];
    return [
      goal.what,
      {
        is: withUnit(value),
        limit: goal.limit ? withUnit(goal.limit) : '',
        yardstick: withUnit(yardstick),
        ratio: ratio.toFixed(2),
        guard: goal.guard ?? '',
        'since the last run': last ? `${(100 * (value / last - 1)).toFixed(1)} %` : '',
      },
    ];
  });
  console.table(Object.fromEntries(rows));
  writeFileSync(lastRun, JSON.stringify({ ...before, ...figures }));
}

/** A sentence for each goal that was missed. A value that could not be measured counts as missed. */
export const missedGoals = (figures: Figures): string[] =>
  rowsOf(figures).flatMap(({ goal: { what, limit, because, guard }, value, ratio }) => [
    ...(limit === undefined || value <= limit
      ? []
      : [`${what}: ${withUnit(value)}, more than ${withUnit(limit)}. ${because}`]),
    ...(guard === undefined || ratio <= guard
      ? []
      : [`${what}: ${ratio.toFixed(2)} times the yardstick, more than ${guard}. It has become slower.`]),
  ]);

/*
 * Runs the parts one after the other in one browser, and merges their figures into one object.
 * `measure` runs a part's rounds before it asks for the notes and figures, because both are made
 * from what the rounds collected. Progress and notes go to stderr, so that the results can be
 * piped on their own.
 */
import { chromium } from '@playwright/test';
import type { Figures, Part } from './goals';
import { lists } from './lists';
import { memory } from './memory';
import { road, scripts } from './road';
import { start } from './start';
import { missedGoals, printTable } from './table';

const { APP = '', YARDSTICK = '', CHROMIUM } = process.env;
// `npm run bench -- road` measures one part, `npm run bench -- road 2` in two rounds.
const [wanted, wantedRounds] = process.argv.slice(2);
const parts = { start, road, scripts, lists, memory };

const minutesSince = (time: number) => `${((Date.now() - time) / 60_000).toFixed(1)} min`;

async function measure(name: string, { rounds, round, figures, notes }: Part) {
  const begin = Date.now();
  // The argument can only lower a part's own number: of the 8 rounds of `road`, 2 leaves 2, and 20
  // still gives 8.
  const count = Math.min(rounds, Number(wantedRounds ?? rounds));
  for (let done = 1; done <= count; done += 1) {
    await round();
    console.error(`${name}, round ${done} of ${count}, ${minutesSince(begin)}`);
  }
  for (const note of notes?.() ?? []) console.error(note);
  return figures();
}

async function main() {
  const begin = Date.now();
  const browser = await chromium.launch({
    executablePath: CHROMIUM,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });
  const figures: Figures = {};
  for (const [name, part] of Object.entries(parts))
    if (!wanted || wanted === name)
      Object.assign(figures, await measure(name, part(browser, APP, YARDSTICK)));
  await browser.close();

  printTable(figures);
  const missed = missedGoals(figures);
  console.log(missed.length ? `Missed goals:\n- ${missed.join('\n- ')}` : 'All goals are met.');
  console.log(`It took ${minutesSince(begin)}.`);
  // Only sets the code, so that the output above can still be written before the process ends.
  if (missed.length) process.exitCode = 1;
}

main();

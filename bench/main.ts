import { chromium } from '@playwright/test';
import { lists } from './lists';
import { memory } from './memory';
import { road } from './road';
import { start } from './start';
import { type Part, printTable, type Row } from './table';

const { APP = '', YARDSTICK = '', CHROMIUM } = process.env;
// `npm run bench -- road` measures one part.
const [wanted] = process.argv.slice(2);
const parts = { start, road, lists, memory };

const fewest = 3;
const most = 5;
/** By how much a ratio may still move once it counts as found. */
const tremble = 0.04;

const ratiosOf = (rows: Row[]) => rows.map(([, value, yardstick]) => value / yardstick);

/** Goes on until another two rounds have changed no ratio any more. */
async function measure(name: string, { round, rows, rounds = most }: Part) {
  const found: number[][] = [];
  const hasSettled = () => {
    const last = found.slice(-fewest);
    const isStill = (row: number) => {
      const ratios = last.map((ratios) => ratios[row] ?? Number.NaN);
      return Math.max(...ratios) - Math.min(...ratios) <= tremble * Math.max(...ratios);
    };
    return last.length === fewest && rows().every((_, row) => isStill(row));
  };
  while (found.length < rounds && !hasSettled()) {
    await round();
    found.push(ratiosOf(rows()));
    const told = found.at(-1)?.map((ratio) => ratio.toFixed(2));
    console.error(`${name}, round ${found.length}: ${told?.join('  ')}`);
  }
  return rows();
}

async function main() {
  const browser = await chromium.launch({
    executablePath: CHROMIUM,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });
  const table: Row[] = [];
  for (const [name, part] of Object.entries(parts))
    if (!wanted || wanted === name) table.push(...(await measure(name, part(browser, APP, YARDSTICK))));
  await browser.close();
  printTable(table);
}

main();

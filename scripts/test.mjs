import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { install, root } from './install.mjs';
import { run } from './run.mjs';

install();

const { buildWeb } = await import('./buildWeb.mjs');
const { findChromium } = await import('./chromium.mjs');
const { freePort, startPlatform } = await import('./platform.mjs');

const bin = (name) => join(root, 'node_modules', '.bin', name);

// `npm test -- triage login` runs only the tests whose path contains one of these words.
const words = process.argv.slice(2).map((word) => word.toLowerCase());
const tests = execFileSync('git', ['ls-files', '-co', '--exclude-standard'], { cwd: root, encoding: 'utf8' })
  .split('\n')
  .filter((path) => /\.(test\.tsx?|journey\.ts)$/.test(path) && existsSync(join(root, path)))
  .filter((path) => words.some((word) => path.toLowerCase().includes(word)));
const chosenUnits = tests.filter((path) => path.includes('.test.'));
const chosenJourneys = tests.filter((path) => path.endsWith('.journey.ts'));
if (words.length && !tests.length) {
  console.error(`No test's path holds ${words.map((word) => `"${word}"`).join(' or ')}.`);
  process.exit(1);
}

async function journeys() {
  const chromium = await findChromium();
  const platform = await startPlatform({
    port: await freePort(),
    brand: 'velmora',
    appDir: await buildWeb(),
  });
  try {
    return await run(bin('playwright'), ['test', ...chosenJourneys], {
      BASE_URL: platform.address,
      CHROMIUM: chromium,
    });
  } finally {
    platform.stop();
  }
}

const checks = {
  types: () => run(bin('tsc'), ['--noEmit']),
  lint: () => run(bin('biome'), ['check', '--error-on-warnings']),
  'unit tests': () =>
    run(bin('jest'), words.length ? ['--runTestsByPath', ...chosenUnits] : ['--silent=false']),
  journeys,
  'phone apps': () => run(process.execPath, [join(root, 'scripts/phones.mjs')]),
  'native projects': () => run(process.execPath, [join(root, 'scripts/native.mjs'), '--if-changed']),
};

const started = Date.now();
let done = 0;
let failed = 0;
let unsteady = [];

async function report(name) {
  const { isGood, output } = await checks[name]().catch((failure) => ({
    isGood: false,
    output: failure.message,
  }));
  done += 1;
  if (!isGood) failed += 1;
  if (name === 'journeys') unsteady = unsteadyIn(output);
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`\n${isGood ? '✓' : '✗'} ${name} (${seconds} s)`);
  // The last lines say how many tests ran.
  const closing = output.trimEnd().split('\n').slice(-6).join('\n');
  if (!isGood) console.log(output.trimEnd());
  else if (name === 'journeys' && unsteady.length) console.log(failuresIn(output));
  else if (name === 'unit tests' || name === 'journeys') console.log(closing);
}

/** The journeys that passed only at the second try, as Playwright lists them at its end. */
function unsteadyIn(output) {
  const lines = output.split('\n');
  const start = lines.findLastIndex((line) => /^ +\d+ flaky$/.test(line)) + 1;
  if (!start) return [];
  const length = lines.slice(start).findIndex((line) => !/^ {4}\S/.test(line));
  return lines.slice(start, start + length).map((line) => line.replace(/ ─*$/, '').trim());
}

/** The failures that Playwright prints below its list of tests, and the counts at its end. */
const failuresIn = (output) => output.slice(output.search(/^ {2}1\) /m)).trimEnd();

// Only the two quick checks run at the same time. On a busy processor, the journeys would run into their time limits.
await Promise.all([report('types'), report('lint')]);
if (!words.length || chosenUnits.length) await report('unit tests');
if (!words.length) {
  await report('phone apps');
  await report('native projects');
}
if (!words.length || chosenJourneys.length) await report('journeys');

if (unsteady.length) console.log(`\nUnsteady, passed at the second try:\n  ${unsteady.join('\n  ')}`);
console.log(`\n${done - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

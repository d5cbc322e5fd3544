import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { install, root } from './install.mjs';

// `npm run faults -- signIn home` repeats journeys once for each of their requests and each way in which it can fail.
// It reports where the patient had no way to go on. `--only="cartoes.*(late|dropped)"` runs only the failures whose
// name matches. More options go to Playwright, such as `--workers=3` or `-g "part of the title"`.
const args = process.argv.slice(2);
const firstOption = args.findIndex((arg) => arg.startsWith('-'));
const names = firstOption < 0 ? args : args.slice(0, firstOption);
const options = args.slice(names.length).filter((arg) => !arg.startsWith('--only='));
const only = new RegExp(args.find((arg) => arg.startsWith('--only='))?.slice('--only='.length) ?? '');

const ending = '.journey.ts';
const journeys = readdirSync(join(root, 'journeys'))
  .filter((file) => file.endsWith(ending))
  .map((file) => file.slice(0, -ending.length));
const unknown = names.filter((name) => !journeys.includes(name));
if (!names.length || unknown.length) {
  console.error(
    `${unknown.length ? `No journey is called ${unknown.join(', ')}.` : 'Which journeys?'} There are:`,
  );
  console.error(journeys.join(', '));
  process.exit(1);
}
install();

const { buildWeb } = await import('./buildWeb.mjs');
const { findChromium } = await import('./chromium.mjs');
const { freePort, startPlatform } = await import('./platform.mjs');

const failures = {
  dropped: { drop: true },
  late: { delayMs: 8000 },
  refused: { status: 400 },
  'an error page': { status: 403, body: '<h1>Forbidden</h1>' },
  'a server error': { status: 500 },
};

const folder = mkdtempSync(join(tmpdir(), 'faults-'));
const config = join(root, 'journeys/kit/faults.config.ts');
const chromium = await findChromium();
const platform = await startPlatform({ port: await freePort(), brand: 'velmora', appDir: await buildWeb() });

const escapePattern = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
const report = join(folder, 'report.json');

/** Runs the journeys once for each project. Resolves to whether all have passed. */
async function run(projects) {
  writeFileSync(join(folder, 'projects.json'), JSON.stringify(projects));
  // Playwright searches for a pattern anywhere in the path, so "queue" would also find "intoTheQueue".
  const files = names.map((name) => escapePattern(join(root, 'journeys', name + ending)));
  const child = spawn(
    join(root, 'node_modules/.bin/playwright'),
    ['test', '--config', config, ...files, ...options],
    {
      cwd: root,
      env: {
        ...process.env,
        BASE_URL: platform.address,
        CHROMIUM: chromium,
        FAULTS: join(folder, 'projects.json'),
        PLAYWRIGHT_JSON_OUTPUT_NAME: report,
      },
      stdio: ['ignore', 'inherit', 'inherit'],
    },
  );
  const [code] = await once(child, 'close');
  return code === 0;
}

const testsOf = ({ specs = [], suites = [] }) => [
  ...specs.flatMap(({ title, tests }) =>
    tests.map(({ annotations, results }) => ({
      title,
      hasPassed: results.at(-1)?.status === 'passed',
      requests: annotations
        .filter(({ type }) => type === 'request')
        .map(({ description }) => JSON.parse(description)),
    })),
  ),
  ...suites.flatMap(testsOf),
];

try {
  await run([{ name: 'as usual', fault: 'none' }]);
  const listed = testsOf(JSON.parse(readFileSync(report, 'utf8')));
  const projects = [];
  // Most journeys begin alike. A request that one journey has already covered is not repeated in the next.
  const covered = new Set();
  /** Returns true for the first request of its kind, and marks it as covered. */
  const isUncovered = (request) => covered.size < covered.add(JSON.stringify(request)).size;
  for (const { title, hasPassed, requests } of listed) {
    if (!hasPassed) {
      console.log(`\n${title}: fails even where nothing goes wrong, and is left out.`);
      continue;
    }
    const uncovered = requests.filter(isUncovered);
    console.log(`\n${title}: ${uncovered.length} requests`);
    for (const { name, ...request } of uncovered) {
      const place = request.skip ? ` (${request.skip + 1})` : '';
      console.log(`  ${request.method} ${request.path}${place}`);
      for (const [failure, answer] of Object.entries(failures)) {
        const label = `${request.method} ${request.path}${place}, ${failure}`;
        if (!only.test(label)) continue;
        projects.push({
          name: `${label} [${projects.length}]`,
          title: `${escapePattern(title)}$`,
          fault: { name, answer: { ...request, times: 1, ...answer } },
        });
      }
    }
  }

  console.log(`\n${projects.length} runs …`);
  const isGood = listed.length > 0 && (!projects.length || (await run(projects)));
  process.exitCode = isGood ? 0 : 1;
} finally {
  platform.stop();
  rmSync(folder, { recursive: true, force: true });
}

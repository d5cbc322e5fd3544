import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { install, root } from './install.mjs';

// `npm run faults -- signIn`: repeats a journey once for each of its requests and each way to fail, and tells
// where the patient had no way on. More arguments go to Playwright, such as `-g "part of the title"`.
const [journey, ...more] = process.argv.slice(2);
if (!journey) {
  console.error('Which journey? For example: npm run faults -- signIn');
  process.exit(1);
}
install();

const { buildWeb } = await import('./buildWeb.mjs');
const { findChromium } = await import('./chromium.mjs');
const { freePort, startPlatform } = await import('./platform.mjs');

const ways = {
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

/** Runs the journey once for each project, and returns each test with its title, project and notes. */
async function run(projects) {
  const report = join(folder, 'report.json');
  writeFileSync(join(folder, 'projects.json'), JSON.stringify(projects));
  await new Promise((resolve) => {
    // Playwright looks for the word in whole paths, and the folder of the checkout may hold it too.
    const args = ['test', '--config', config, `journeys/.*${journey}`, ...more];
    const child = spawn(join(root, 'node_modules/.bin/playwright'), args, {
      cwd: root,
      env: {
        ...process.env,
        BASE_URL: platform.address,
        CHROMIUM: chromium,
        FAULTS: join(folder, 'projects.json'),
        PLAYWRIGHT_JSON_OUTPUT_NAME: report,
      },
      stdio: ['ignore', 'inherit', 'inherit'],
    });
    child.on('close', resolve);
  });
  const { suites } = JSON.parse(readFileSync(report, 'utf8'));
  return suites.flatMap(testsOf);
}

const testsOf = ({ specs = [], suites = [] }) => [
  ...specs.flatMap(({ title, tests }) =>
    tests.map(({ projectName, annotations, results }) => ({
      title,
      project: projectName,
      hasPassed: results.at(-1)?.status === 'passed',
      notes: (type) =>
        annotations.filter((note) => note.type === type).map(({ description }) => JSON.parse(description)),
    })),
  ),
  ...suites.flatMap(testsOf),
];

const literal = (text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

try {
  const listed = await run([{ name: 'as usual', fault: 'none' }]);
  const projects = [];
  // Most journeys of a file begin alike: what has failed in one of them need not fail again in the next.
  const known = new Set();
  const isNew = (request) => known.size < known.add(JSON.stringify(request)).size;
  for (const { title, hasPassed, notes } of listed) {
    const requests = hasPassed ? notes('request').filter(isNew) : [];
    console.log(`\n${title}: ${requests.length} requests`);
    if (!hasPassed) console.log('  It fails even where nothing goes wrong, and is left out.');
    for (const { name, ...request } of requests) {
      const place = request.skip ? ` (${request.skip + 1})` : '';
      console.log(`  ${request.method} ${request.path}${place}`);
      for (const [way, answer] of Object.entries(ways)) {
        projects.push({
          name: `${request.method} ${request.path}${place}, ${way} [${projects.length}]`,
          title: `${literal(title)}$`,
          fault: { name, answer: { ...request, times: 1, ...answer } },
        });
      }
    }
  }

  console.log(`\n${projects.length} runs …`);
  const counts = { passed: 0, 'another way on': 0, 'no way on': 0 };
  for (const { title, project, hasPassed, notes } of projects.length ? await run(projects) : []) {
    const [screen] = notes('screen').slice(-1);
    const isStuck = !screen || screen.isBusy || screen.controls.length === 0;
    const end = hasPassed ? 'passed' : isStuck ? 'no way on' : 'another way on';
    counts[end] += 1;
    if (hasPassed) continue;
    console.log(`\n${isStuck ? '✗ NO WAY ON' : '· another way on'}: ${project}\n  in "${title}"`);
    if (screen) console.log(`  sees: ${screen.text}\n  can tap: ${screen.controls.join(' | ') || 'nothing'}`);
  }
  console.log(
    `\n${Object.entries(counts)
      .map(([end, count]) => `${count} ${end}`)
      .join(', ')}`,
  );
  process.exitCode = counts['no way on'] ? 1 : 0;
} finally {
  platform.stop();
  rmSync(folder, { recursive: true, force: true });
}

import { spawnSync } from 'node:child_process';
import { readdirSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { expoCli, install, root } from './install.mjs';

install();

const { chromium } = await import('@playwright/test');
const { buildWeb } = await import('./buildWeb.mjs');
const { findChromium } = await import('./chromium.mjs');
const { freePort, startPlatform } = await import('./platform.mjs');

const rounds = 7;
const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

const pages = [
  { name: 'sign-in', root: '', usable: 'input[type="password"]', times: [], script: 0 },
  { name: 'empty screen', root: 'EmptyApp', usable: '[data-testid="usable"]', times: [], script: 0 },
  { name: 'one text', root: 'BareApp', usable: '[data-testid="usable"]', times: [], script: 0 },
];

/** Measures the time until the patient can type, on a slow processor, and the size of the scripts. */
async function open(browser, address, usable) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'pt-BR' });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript((selector) => {
    // The splash waits on purpose. Long timers end at once, so that only work is measured.
    const wait = window.setTimeout;
    window.setTimeout = (run, time, ...rest) => wait(run, time >= 1000 ? 0 : time, ...rest);
    const look = () => {
      const element = document.querySelector(selector);
      if (element?.getClientRects().length) window.usableAt = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, usable);
  await page.goto(address);
  const time = await page.waitForFunction(() => window.usableAt, undefined, { timeout: 60_000 });
  const script = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name }) => name.endsWith('.js'))
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0),
  );
  const result = { time: await time.jsonValue(), script };
  await context.close();
  return result;
}

function bytecode() {
  const folder = join(root, 'build', 'bench');
  rmSync(folder, { recursive: true, force: true });
  const args = ['export', '--platform', 'android', '--output-dir', folder];
  spawnSync(process.execPath, [expoCli, ...args], {
    cwd: root,
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_LOCAL_PLATFORM: 'http://localhost:4010',
    },
    stdio: 'ignore',
  });
  const scripts = join(folder, '_expo/static/js/android');
  const size = readdirSync(scripts).reduce((sum, name) => sum + statSync(join(scripts, name)).size, 0);
  rmSync(folder, { recursive: true, force: true });
  return size;
}

const platforms = [];
const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  for (const page of pages) {
    const appDir = await buildWeb(page.root);
    const platform = await startPlatform({ port: await freePort(), brand: 'velmora', appDir });
    platforms.push(platform);
    page.address = platform.address;
  }
  // In turns, so that other work on the machine slows all of them alike.
  for (let round = 0; round < rounds; round += 1) {
    for (const page of pages) {
      const { time, script } = await open(browser, page.address, page.usable);
      page.times.push(time);
      page.script = script;
    }
  }
  const [signIn, empty, bare] = pages.map(({ times }) => median(times));
  const kilobytes = (bytes) => `${Math.round(bytes / 1024)} KB`;
  console.log(`usable sign-in screen  ${Math.round(signIn)} ms`);
  console.log(`empty screen           ${Math.round(empty)} ms`);
  console.log(`one text               ${Math.round(bare)} ms`);
  console.log(`ratio to the empty one ${(signIn / empty).toFixed(2)} (goal: 1.3 or less)`);
  console.log(`script in first load   ${kilobytes(pages[0].script)}`);
  if (!process.env.BENCH_WEB_ONLY) console.log(`Android bytecode       ${kilobytes(bytecode())}`);
} finally {
  await browser.close();
  for (const platform of platforms) platform.stop();
}

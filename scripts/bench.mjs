import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { install, root } from './install.mjs';

install();

const { buildWeb } = await import('./buildWeb.mjs');
const { findChromium } = await import('./chromium.mjs');
const { freePort, startPlatform } = await import('./platform.mjs');

const CHROMIUM = await findChromium();
const platforms = [];
try {
  for (const benchRoot of ['', 'EmptyApp']) {
    const appDir = await buildWeb(benchRoot);
    platforms.push(await startPlatform({ port: await freePort(), brand: 'velmora', appDir }));
  }
  const [APP, YARDSTICK] = platforms.map(({ address }) => address);
  const { status } = spawnSync(
    process.execPath,
    ['--import', 'tsx', join(root, 'bench/main.ts'), ...process.argv.slice(2)],
    {
      env: { ...process.env, APP, YARDSTICK, CHROMIUM },
      stdio: 'inherit',
    },
  );
  process.exitCode = status ?? 1;
} finally {
  for (const platform of platforms) platform.stop();
}

import { spawn } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { expoCli, install, root } from './install.mjs';

install();

const { buildWeb } = await import('./buildWeb.mjs');
const { findChromium } = await import('./chromium.mjs');
const { freePort, startPlatform } = await import('./platform.mjs');

const bin = (name) => join(root, 'node_modules', '.bin', name);

/** Runs a command to its end; its output is kept and shown in one piece. */
const run = (command, args, env = {}) =>
  new Promise((resolve) => {
    const output = [];
    const child = spawn(command, args, {
      cwd: root,
      env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', FORCE_COLOR: '0', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    child.stdout.on('data', (text) => output.push(text));
    child.stderr.on('data', (text) => output.push(text));
    child.on('close', (code) => resolve({ isGood: code === 0, output: Buffer.concat(output).toString() }));
  });

async function journeys() {
  const chromium = await findChromium();
  const platform = await startPlatform({
    port: await freePort(),
    brand: 'velmora',
    appDir: await buildWeb(),
  });
  try {
    return await run(bin('playwright'), ['test'], { BASE_URL: platform.address, CHROMIUM: chromium });
  } finally {
    platform.stop();
  }
}

async function phones() {
  const folder = join(root, 'build', `phones-${process.pid}`);
  try {
    return await run(
      process.execPath,
      [expoCli, 'export', '--platform', 'android', '--platform', 'ios', '--output-dir', folder],
      { EXPO_PUBLIC_LOCAL_PLATFORM: 'http://localhost:4010' },
    );
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

const checks = {
  types: () => run(bin('tsc'), ['--noEmit']),
  lint: () => run(bin('biome'), ['check', '--error-on-warnings']),
  'unit tests': () => run(bin('jest'), ['--silent=false']),
  journeys,
  'phone bundles': phones,
  'native projects': () => run(process.execPath, [join(root, 'scripts/native.mjs')]),
};

const started = Date.now();
let failed = 0;

async function report(name) {
  const { isGood, output } = await checks[name]().catch((failure) => ({
    isGood: false,
    output: failure.message,
  }));
  if (!isGood) failed += 1;
  const seconds = Math.round((Date.now() - started) / 1000);
  console.log(`\n${isGood ? '✓' : '✗'} ${name} (${seconds} s)`);
  // The last lines say how many tests ran.
  const closing = output.trimEnd().split('\n').slice(-6).join('\n');
  if (!isGood) console.log(output.trimEnd());
  else if (name === 'unit tests' || name === 'journeys') console.log(closing);
}

// One after the other: on a busy processor the journeys would run into their time limits.
await Promise.all([report('types'), report('lint')]);
await report('unit tests');
await report('phone bundles');
await report('native projects');
await report('journeys');

const total = Object.keys(checks).length;
console.log(`\n${total - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);

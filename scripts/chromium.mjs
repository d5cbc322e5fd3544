import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { root } from './install.mjs';

// The first one draws no window, so that a journey needs only a third of the processor time.
const packages = ['chromium-headless-shell', 'chromium'];
const names = [...packages, 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const findOnPath = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names
    .flatMap((name) => folders.map((folder) => join(folder, name)))
    .find((file) => existsSync(file));
};

const runCommand = (command, args) => spawnSync(command, args, { cwd: root, stdio: 'ignore' }).status === 0;

/** Finds a Chromium for the journeys: an installed one, else Debian's package, else Playwright's own. */
export async function findChromium() {
  const given = process.env.CHROMIUM;
  if (given) {
    if (existsSync(given)) return given;
    throw new Error(`CHROMIUM names "${given}", which is not there.`);
  }
  const installed = findOnPath();
  if (installed) return installed;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium …');
    runCommand('apt-get', ['update']);
    if (packages.some((name) => runCommand('apt-get', ['install', '-y', name]))) return findOnPath();
  }
  const { chromium } = await import('@playwright/test');
  if (existsSync(chromium.executablePath()) || runCommand('npx', ['playwright', 'install', 'chromium'])) {
    return chromium.executablePath();
  }
  throw new Error('The journeys need a browser: install Chromium, or name one in CHROMIUM.');
}

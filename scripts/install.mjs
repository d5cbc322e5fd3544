import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Expo's command line, to be run with Node. */
export const expoCli = join(root, 'node_modules/expo/bin/cli');

/** This file contains the state of the packages at the last installation. */
const mark = join(root, 'node_modules', '.installed');

/** A hash of the packages, and of the patches that npm applies after it has installed them. */
function stateOfPackages() {
  const patches = readdirSync(join(root, 'patches')).map((name) => join('patches', name));
  const hash = createHash('sha256');
  for (const file of ['package-lock.json', ...patches]) hash.update(readFileSync(join(root, file)));
  return hash.digest('hex');
}

/** Installs the packages, unless the installed ones match package-lock.json and the patches. */
export function install() {
  if (existsSync(mark) && readFileSync(mark, 'utf8') === stateOfPackages()) return;
  console.log('Installing packages …');
  // `npm ci` would delete the packages first, although another process may be using them.
  const command = existsSync(join(root, 'node_modules')) ? 'install' : 'ci';
  const run = spawnSync('npm', [command, '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    stdio: ['ignore', 'ignore', 'inherit'],
    shell: process.platform === 'win32',
  });
  if (run.status !== 0) {
    console.error('The packages could not be installed: see above.');
    process.exit(1);
  }
  // Several checkouts on one machine may share the old file by a hard link.
  rmSync(mark, { force: true });
  writeFileSync(mark, stateOfPackages());
}

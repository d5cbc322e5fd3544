import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Expo's command line, to be run by Node. */
export const expoCli = join(root, 'node_modules/expo/bin/cli');

const mark = join(root, 'node_modules', '.installed');

const wanted = () =>
  createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');

/** Installs the packages unless they are those of the present package-lock.json. */
export function install() {
  if (existsSync(mark) && readFileSync(mark, 'utf8') === wanted()) return;
  console.log('Installing packages …');
  // `npm ci` deletes the packages first, and something else may be running on them.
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
  writeFileSync(mark, wanted());
}

import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Expo's command line, to be run by Node. */
export const expoCli = join(root, 'node_modules/expo/bin/cli');

const mark = join(root, 'node_modules', '.installed');

/** The packages, and what npm mends in them after it has installed them. */
function wanted() {
  const patches = readdirSync(join(root, 'patches')).map((name) => join('patches', name));
  const hash = createHash('sha256');
  for (const file of ['package-lock.json', ...patches]) hash.update(readFileSync(join(root, file)));
  return hash.digest('hex');
}

/** Installs the packages unless they are those of the present package-lock.json, with the present patches. */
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
  // Checkouts on one machine may share the old mark by a hard link.
  rmSync(mark, { force: true });
  writeFileSync(mark, wanted());
}

import { existsSync, readdirSync, renameSync, rmSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { expoCli, root } from './install.mjs';
import { run } from './run.mjs';
import { stateOf } from './stateOf.mjs';

const sources = [
  'src',
  'kairu-app-components',
  'brands',
  'index.ts',
  'app.config.js',
  'metro.config.js',
  'package-lock.json',
];
const builds = join(root, 'dist');

/** Deletes old builds, except the last four: one of them may be served right now. */
function tidy() {
  const byAge = readdirSync(builds)
    .filter((name) => name.startsWith('web-'))
    .sort((a, b) => statSync(join(builds, b)).mtimeMs - statSync(join(builds, a)).mtimeMs);
  for (const name of byAge.slice(4)) rmSync(join(builds, name), { recursive: true, force: true });
}

/**
 * Builds the app for browsers and returns the folder. The folder is named after the state of the sources. So an
 * unchanged app is not built again, and a new build never touches one that is being served. `benchRoot` names an app
 * in bench/apps/ that is built instead.
 */
export async function buildWeb(benchRoot = '') {
  const folder = join(builds, `web-${stateOf(benchRoot ? [...sources, 'bench/apps'] : sources)}${benchRoot}`);
  if (existsSync(join(folder, 'index.html'))) return folder;
  const fresh = `${folder}.${process.pid}`;
  const { isGood, output } = await run(
    process.execPath,
    [expoCli, 'export', '--platform', 'web', '--output-dir', fresh],
    { EXPO_PUBLIC_LOCAL_PLATFORM: 'page', BENCH_ROOT: benchRoot },
  );
  if (!isGood) {
    rmSync(fresh, { recursive: true, force: true });
    throw new Error(`The app could not be built:\n${output}`);
  }
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  tidy();
  return folder;
}

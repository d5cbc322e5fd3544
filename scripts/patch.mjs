import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

// Mends what keeps a library from working on phones, until its maker does. npm runs this after each install.
//
// A patched library keeps the files that it came with in `.unpatched`. To change a patch, change the library, and:
//   git diff --no-index --diff-filter=M node_modules/LIBRARY/.unpatched node_modules/LIBRARY > patches/LIBRARY+VERSION.patch

const root = fileURLToPath(new URL('..', import.meta.url));
const patches = join(root, 'patches');

function move(from, to) {
  mkdirSync(dirname(to), { recursive: true });
  renameSync(from, to);
}

/** For each file of a patch the pieces that go, and what comes in their place. Some lines end as on Windows. */
function read(patch) {
  const [, ...files] = readFileSync(join(patches, patch), 'utf8').split(/^diff --git .*\n/m);
  return files.map((file) => {
    const [head, ...hunks] = file.split(/^@@ [^\n]*\n/m);
    const without = (sign, hunk) =>
      hunk.replace(new RegExp(`^\\${sign}[^\n]*\n`, 'gm'), '').replace(/^./gm, '');
    return {
      path: head.match(/^\+\+\+ b\/(.*)$/m)[1],
      changes: hunks.map((hunk) => ({ old: without('+', hunk), fresh: without('-', hunk) })),
    };
  });
}

/** Nothing, unless each piece stands there exactly once: else the patch was made for another text. */
function changed(text, changes) {
  let result = text;
  for (const { old, fresh } of changes) {
    const [before, after, ...more] = result.split(old);
    if (after === undefined || more.length) return;
    result = before + fresh + after;
  }
  return result;
}

/** Answers with what went wrong, if anything. */
function apply(patch) {
  const [, library, version] = patch.match(/^(.+)\+(.+)\.patch$/);
  const folder = join(root, 'node_modules', library.replace('+', '/'));
  const manifest = join(folder, 'package.json');
  const installed = existsSync(manifest) ? JSON.parse(readFileSync(manifest, 'utf8')).version : 'none';
  if (installed !== version)
    return `The installed version is ${installed}. Does it still need the patch? Then make it anew, else delete it.`;

  // An older patch may have been here.
  const originals = join(folder, '.unpatched');
  const kept = existsSync(originals) ? readdirSync(originals, { recursive: true, withFileTypes: true }) : [];
  for (const file of kept.filter((entry) => entry.isFile())) {
    const path = join(file.parentPath, file.name);
    move(path, path.replace(originals, folder));
  }

  const files = read(patch).map(({ path, changes }) => {
    const file = join(root, path);
    return { file, text: changed(readFileSync(file, 'utf8'), changes) };
  });
  const misfit = files.find(({ text }) => text === undefined);
  if (misfit)
    return `It does not fit ${misfit.file}. Has it been changed? Then delete ${folder} and install again.`;

  // A new file, not a new content: checkouts on one machine may share the old one by a hard link.
  for (const { file, text } of files) {
    move(file, file.replace(folder, originals));
    writeFileSync(file, text);
  }
}

for (const patch of readdirSync(patches)) {
  const trouble = apply(patch);
  if (!trouble) continue;
  console.error(`patches/${patch} could not be applied. ${trouble}`);
  process.exitCode = 1;
}

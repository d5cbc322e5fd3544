import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { root } from '../scripts/install.mjs';

const require = createRequire(import.meta.url);
const { combineSchemas } = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema.js');

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

/** The folders in which React Native and the libraries declare their native modules. */
function* folders() {
  yield join(root, 'node_modules/react-native/src/private/specs_DEPRECATED');
  for (const name of Object.keys(readJson(join(root, 'package.json')).dependencies)) {
    const folder = join(root, 'node_modules', name);
    const manifest = join(folder, 'package.json');
    const sources = existsSync(manifest) && readJson(manifest).codegenConfig?.jsSrcsDir;
    if (sources) yield join(folder, sources);
  }
}

/**
 * The methods and events of each native module of a system, from the declarations that the native builds use, too.
 */
export function readSpecs(system) {
  const specs = new Map();
  const otherSystem = system === 'android' ? 'IOS' : 'Android';
  for (const folder of folders()) {
    for (const path of readdirSync(folder, { recursive: true })) {
      if (!/(^|\/)Native[^/]*\.(js|tsx?)$/.test(path) || /\.d\.ts$|node_modules|__/.test(path)) continue;
      const file = join(folder, path);
      if (path.includes(otherSystem) || !readFileSync(file, 'utf8').includes('TurboModule')) continue;
      for (const { type, moduleName, spec } of Object.values(combineSchemas([file]).modules)) {
        if (type !== 'NativeModule') continue;
        const { methods, eventEmitters = [] } = spec;
        specs.set(moduleName, {
          methods: methods.map(({ name }) => name),
          events: eventEmitters.map(({ name }) => name),
        });
      }
    }
  }
  return specs;
}

import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';

// Both native builds begin with two steps that need neither an Android SDK nor a Mac: listing the libraries, and
// generating the code that connects them. Most problems that break a build, or leave a library's view blank, can be
// found in these steps.

const textOf = (file) => readFileSync(file, 'utf8');

const filesIn = (folder, name) =>
  readdirSync(folder, { recursive: true })
    .filter((path) => name.test(path))
    .map((path) => join(folder, path));

/** The problems of the libraries in the native projects of this folder. A problem may have several lines. */
export function nativeTroubles(folder) {
  const node = (...args) => spawnSync(process.execPath, args, { cwd: folder, encoding: 'utf8' });
  const list = (kind, system) => {
    const listing = ['expo-modules-autolinking', kind, '--json', '--platform', system];
    const { stdout } = node('--no-warnings', '--eval', "require('expo/bin/autolinking')", ...listing);
    return JSON.parse(stdout);
  };
  /** The libraries that the build of a system links, without those of Expo. */
  const libraries = (system) =>
    Object.values(list('react-native-config', system).dependencies).map((library) => ({
      name: library.name,
      ...library.platforms[system],
    }));
  const expoFolders = list('resolve', 'android').modules.flatMap(({ projects }) =>
    projects.map(({ sourceDir }) => sourceDir),
  );

  return [
    ...generationTroubles(folder, node),
    ...libraries('ios').flatMap(({ name, podspecPath }) =>
      /source_files.*build\/generated/.test(textOf(podspecPath))
        ? [`iOS: ${name} compiles its generated code, which React Native compiles as well.`]
        : [],
    ),
    ...libraries('android').flatMap(androidTroubles),
    ...pushTroubles([...libraries('android').map(({ sourceDir }) => sourceDir), ...expoFolders]),
  ];
}

/** Android passes each push message to a single service of the app: the one with the highest priority. */
function pushTroubles(folders) {
  const services = folders
    .map((folder) => join(folder, 'src/main/AndroidManifest.xml'))
    .filter((manifest) => existsSync(manifest))
    .flatMap((manifest) => textOf(manifest).match(/<service[^>]*[^/]>.*?<\/service>/gs) ?? [])
    .filter((service) => service.includes('com.google.firebase.MESSAGING_EVENT'))
    .map((service) => ({
      name: service.match(/android:name="([^"]+)"/)[1],
      priority: Number(service.match(/android:priority="(-?\d+)"/)?.[1] ?? 0),
    }));
  const highest = Math.max(...services.map(({ priority }) => priority));
  const winners = services.filter(({ priority }) => priority === highest).map(({ name }) => name);
  return winners.length > 1
    ? [`Android: chance decides who gets a push message: ${winners.join(' or ')}.`]
    : [];
}

function generationTroubles(folder, node) {
  const output = join(folder, 'build/codegen');
  const options = ['--path', '.', '--targetPlatform', 'all', '--outputPath', output];
  const generator = 'node_modules/react-native/scripts/generate-codegen-artifacts.js';
  const { status, stdout, stderr } = node(generator, ...options);
  // The last lines name the library and the error.
  if (status !== 0)
    return [`No code for the libraries:\n${(stdout + stderr).trim().split('\n').slice(-4).join('\n')}`];

  const [list] = filesIn(output, /RCTThirdPartyComponentsProvider\.mm$/);
  const registeredViews = textOf(list);
  return filesIn(output, /RCTComponentViewHelpers\.h$/)
    .flatMap((file) => [...textOf(file).matchAll(/@protocol RCT(\w+)ViewProtocol/g)])
    .filter(([, view]) => !registeredViews.includes(`@"${view}"`))
    .map(([, view]) => `iOS: ${view} stays blank, for its library does not name the class that draws it.`);
}

function androidTroubles({ name, sourceDir, packageInstance }) {
  const usesJcenter = filesIn(sourceDir, /^build\.gradle(\.kts)?$/).some((file) =>
    /\bjcenter\(\)/.test(textOf(file)),
  );
  // A library may contain several packages, but only the first one is linked automatically.
  const unlinked = filesIn(join(sourceDir, 'src'), /Package\.(kt|java)$/)
    .map((file) => basename(file).replace(/\.\w+$/, ''))
    .filter((part) => !packageInstance.includes(`new ${part}(`) && !packageInstance.includes(`.${part}(`));
  return [
    ...(usesJcenter ? [`Android: ${name} calls jcenter(), which Gradle no longer has.`] : []),
    ...unlinked.map((part) => `Android: ${part} of ${name} is not linked.`),
  ];
}

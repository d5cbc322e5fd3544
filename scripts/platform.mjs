import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { root } from './install.mjs';

export const freePort = () =>
  new Promise((resolve, reject) => {
    const probe = createServer();
    probe.on('error', reject);
    probe.listen(0, () => {
      const { port } = probe.address();
      probe.close(() => resolve(port));
    });
  });

/** Starts the local platform. Resolves once it serves the app in `appDir`, or without `appDir`, once it answers. */
export async function startPlatform({ port, brand, appDir = '' }) {
  const address = `http://localhost:${port}`;
  const isAnswering = (path) =>
    fetch(`${address}/control/${path}`).then(
      (answer) => answer.ok,
      () => false,
    );
  // Another local platform on this port would answer instead of the new one.
  if (await isAnswering('settings')) throw new Error(`Port ${port} is taken. PORT chooses another.`);
  const child = spawn(process.execPath, ['--import', 'tsx', join(root, 'local-platform/main.ts')], {
    cwd: root,
    env: { ...process.env, PORT: String(port), BRAND: brand, APP_DIR: appDir },
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  let hasEnded = false;
  child.on('exit', () => {
    hasEnded = true;
  });
  for (let tries = 0; tries < 300 && !hasEnded; tries += 1) {
    const isReady = await isAnswering(appDir ? 'ready' : 'settings');
    if (isReady) return { address, child, stop: () => child.kill() };
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
  child.kill();
  throw new Error(
    `The local platform did not start on port ${port}. Is the port taken? PORT chooses another.`,
  );
}

import { spawn } from 'node:child_process';
import { chosenBrand } from './brand.mjs';
import { expoCli, install, root } from './install.mjs';

const brand = chosenBrand();
install();

const { startPlatform } = await import('./platform.mjs');

const port = Number(process.env.PORT ?? 4010);
const platform = await startPlatform({ port, brand });

// Here the bundler serves the page, not the platform. So the platform's settings have to be compiled in.
const settings = await fetch(`${platform.address}/control/settings`).then((answer) => answer.json());
const expo = spawn(process.execPath, [expoCli, 'start', '--web'], {
  cwd: root,
  env: { ...process.env, EXPO_NO_TELEMETRY: '1', ...settings, EXPO_PUBLIC_BRAND: brand },
  stdio: 'inherit',
});
expo.on('exit', (code) => {
  platform.stop();
  process.exit(code ?? 0);
});

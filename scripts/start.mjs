import { install } from './install.mjs';

const brands = ['velmora', 'orquilo', 'sanlo'];
const at = process.argv.indexOf('--brand');
const brand = at < 0 ? 'velmora' : process.argv[at + 1];
if (!brands.includes(brand)) {
  console.error(`--brand is one of ${brands.join(', ')}.`);
  process.exit(1);
}

install();

const { buildWeb } = await import('./buildWeb.mjs');
const { startPlatform } = await import('./platform.mjs');

try {
  console.log('Preparing the app …');
  const appDir = await buildWeb();
  const platform = await startPlatform({ port: Number(process.env.PORT ?? 4010), brand, appDir });
  console.log(`\n  ${platform.address}\n`);
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => platform.stop());
  platform.child.on('exit', () => process.exit());
} catch (failure) {
  console.error(failure.message);
  process.exit(1);
}

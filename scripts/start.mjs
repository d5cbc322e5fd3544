import { chosenBrand } from './brand.mjs';
import { install } from './install.mjs';

const brand = chosenBrand();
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

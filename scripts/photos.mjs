// `node scripts/photos.mjs` draws the photos of the local platform's professionals again, from the portraits of the
// app. They are stored as pictures, because the platform does not use the app's drawings.
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { buildWeb } from './buildWeb.mjs';
import { findChromium } from './chromium.mjs';
import { root } from './install.mjs';
import { freePort, startPlatform } from './platform.mjs';

const group = 'Professional, Portrait';
const folder = join(root, 'local-platform/photos');
mkdirSync(folder, { recursive: true });

const platform = await startPlatform({ port: await freePort(), brand: 'velmora', appDir: await buildWeb() });
const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  const page = await browser.newPage();
  const paper = await browser.newPage({ viewport: { width: 240, height: 240 } });
  const style = '<style>body { margin: 0 } svg { display: block; width: 240px; height: 240px }</style>';
  await page.goto(`${platform.address}/components/${group}`);
  const region = page.getByRole('region', { name: group });
  const names = await region.getByText(/^\w+, (woman|man)$/).allTextContents();
  const portraits = region.getByText('Portrait', { exact: true }).locator('xpath=..').locator('svg');
  for (const [index, name] of names.entries()) {
    await paper.setContent(style + (await portraits.nth(index).evaluate(({ outerHTML }) => outerHTML)));
    await paper.screenshot({ path: join(folder, `${name.replace(', ', '-')}.png`) });
  }
  console.log(`${names.length} photos in local-platform/photos`);
} finally {
  await browser.close();
  platform.stop();
}

// `node scripts/readmePicture.mjs`: puts six of the journeys' pictures side by side, for the top of the README. Run
// the journeys that take them first: `npm test -- signIn home triage waiting consultation rating`.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { findChromium } from './chromium.mjs';
import { root } from './install.mjs';

const names = [
  'sign-in',
  'home',
  'triage-feeling',
  'waiting-professional',
  'call',
  'rating-professional-liked',
];
const size = { width: 1920, height: 712 };

const screens = names.map((name) => {
  const picture = readFileSync(join(root, 'screenshots', `${name}.png`), 'base64');
  return `<img src="data:image/png;base64,${picture}">`;
});
const style = `
  body { display: flex; gap: 28px; box-sizing: border-box; height: 100vh; margin: 0; padding: 48px 36px; background: #edeafd }
  img { flex: 1; min-width: 0; border-radius: 20px; box-shadow: 0 8px 24px #1900af26 }`;

const browser = await chromium.launch({ executablePath: await findChromium() });
try {
  const page = await browser.newPage({ viewport: size });
  await page.setContent(`<style>${style}</style>${screens.join('')}`);
  // Playwright's own pictures are PNG or JPEG, both several times as large.
  const session = await page.context().newCDPSession(page);
  const { data } = await session.send('Page.captureScreenshot', { format: 'webp', quality: 80 });
  const picture = Buffer.from(data, 'base64');
  writeFileSync(join(root, 'docs/app.webp'), picture);
  console.log(`docs/app.webp: ${Math.round(picture.length / 1000)} kB`);
} finally {
  await browser.close();
}

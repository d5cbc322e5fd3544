/*
 * Compares the app's screens with plain ones, in each round first as slow as an old phone and then
 * at full speed. Each walk prints its sums at once, and the single screens follow at the end.
 */
import { chromium } from '@playwright/test';
import { openPlainScreens, walkRoad } from './road';
const { APP = '', YARDSTICK = '', CHROMIUM, ROUNDS = '2' } = process.env;
(async () => {
  const browser = await chromium.launch({ executablePath: CHROMIUM, args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] });
  const rows: Record<string, string[]> = {};
  for (let r = 0; r < Number(ROUNDS); r += 1)
    for (const isSlow of [true, false]) {
      const { page, screens } = await walkRoad(browser, APP, { isSlow });
      await page.context().close();
      // Needs the finished walk, because the plain screens copy its names and numbers of elements.
      const plain = await openPlainScreens(browser, YARDSTICK, screens, { isSlow });
      let [w, p, s, ps] = [0, 0, 0, 0];
      for (const [name, o] of Object.entries(screens)) {
        const y = plain[name]!;
        w += o.wait; p += y.wait; s += o.script; ps += y.script;
        (rows[name] ??= []).push(`${isSlow ? 'slow' : 'quick'} ${o.wait | 0}:${y.wait | 0} script ${o.script | 0}:${y.script | 0} (${o.elements}:${y.elements})`);
      }
      // Divides the sums, so long screens weigh more than in a mean of ratios.
      console.log(isSlow, 'wait', w | 0, p | 0, (w / p).toFixed(2), 'script', s | 0, ps | 0, (s / ps).toFixed(2));
    }
  for (const [n, r] of Object.entries(rows)) console.log(n.padEnd(16), r.join('  |  '));
  await browser.close();
})();

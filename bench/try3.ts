/*
 * Lists what the page committed after each click of one walk at full speed. The commits are
 * recorded by `/tmp/hook.js`, which has to exist before the start.
 */
import { chromium } from '@playwright/test';
import * as phone from './phone';
import { walkRoad } from './road';
const { APP = '', CHROMIUM, ONLY = '' } = process.env;
(async () => {
  const browser = await chromium.launch({ executablePath: CHROMIUM, args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] });
  // Kept before the replacement below, which would otherwise call itself. Bound, because it is
  // called without its object.
  const newContext = browser.newContext.bind(browser);
  const marks: [string, number][] = [];
  browser.newContext = async (options) => { const c = await newContext(options); await c.addInitScript({ path: '/tmp/hook.js' });
    // Listens in the capture phase, so a click is noted before the button's own handlers run.
    await c.addInitScript(() => { const w = window as any; w.marks = []; addEventListener('click', () => w.marks.push(performance.now()), true); }); return c; };
  const { page, screens } = await walkRoad(browser, APP, { isSlow: false });
  const { commits, taps } = await page.evaluate(() => ({ commits: (window as any).commits, taps: (window as any).marks }));
  const names = Object.keys(screens);
  // every measured screen's tap, in order: match by elapsed
  const out: any[] = [];
  for (let i = 0; i < taps.length; i += 1) {
    // A commit belongs to the latest click, for at most a second: with clicks at 5000 and 5400,
    // one at 5450 counts for the second. After the last click, only the second limits it.
    const mine = commits.filter((c: any) => c.at >= taps[i] && c.at < Math.min(taps[i] + 1000, taps[i + 1] ?? 1e12));
    out.push({ tap: i, commits: mine.map((c: any) => `${(c.at - taps[i]) | 0}ms:${c.n}/${c.hosts}`).join(' '), counts: mine.slice(0, 40).map((c: any) => c.counts) });
  }
  for (const o of out) {
    const sum: Record<string, number> = {};
    for (const c of o.counts) for (const [k, v] of Object.entries(c)) sum[k] = (sum[k] ?? 0) + Number(v);
    console.log('TAP', o.tap, o.commits);
    console.log('   ', Object.entries(sum).sort(([, a], [, b]) => b - a).slice(0, 45).map(([k, v]) => `${k} ${v}`).join(', '));
  }
  // Clicks that weren't measured have numbers too, so a tap's number isn't the place of its screen
  // in this list.
  console.log(names.join(' '));
  await browser.close();
})();

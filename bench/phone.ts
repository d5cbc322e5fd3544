import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import type { Login } from '../journeys/kit';

/**
 * The times (ms) of a tap and of the moment when the patient saw its result. The platform's answers took `platform`
 * (ms) of the time between them.
 */
type Wait = { tapped: number; at: number; platform: number; elements: number };

/** A new screen: how long (ms) the patient waited for it, how long its scripts ran, and its visible elements. */
export type Opening = { wait: number; script: number; elements: number };

declare global {
  // `inPage.js` defines this object in the measured pages.
  var bench: {
    /** Starts to wait for a text, the name of a control, or an input field of this type. */
    watch(text: string): void;
    seen: Promise<Wait>;
    watchPictures(count: number): void;
    skipTimer(length: number): void;
    scroll(text: string, count: number): Promise<number[]>;
    workTime(): number;
  };
}

/**
 * How long (ms) an old phone takes for `bench.workTime`. It is an ordinary phone from 2020: as fast as a "mid-tier
 * mobile" in Chromium's developer tools.
 */
const oldPhoneTime = 230;

/** How many times the last page was slowed down to be as slow as an old phone. */
let slowdown = 3;

/**
 * Makes a page as slow as an old phone. How much it has to be slowed down depends on the computer, and varies from
 * minute to minute.
 */
async function slowDown(page: Page) {
  const session = await page.context().newCDPSession(page);
  // The first run is slower, because the browser still compiles the work.
  await page.evaluate(() => bench.workTime());
  for (let step = 0; step < 3; step += 1) {
    await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
    const time = await page.evaluate(() => bench.workTime());
    slowdown = Math.max(1, slowdown * (oldPhoneTime / time));
  }
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
}

/** A page with storage of its own. It is as slow as on an old phone, unless `isSlow` is false. */
export async function openPhone(browser: Browser, { isSlow = true, hasWaits = true } = {}): Promise<Page> {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
    locale: 'pt-BR',
    timezoneId: 'America/Sao_Paulo',
  });
  await context.addInitScript({ path: join(__dirname, 'inPage.js') });
  if (!hasWaits) await context.addInitScript({ path: join(__dirname, 'noWaits.js') });
  const page = await context.newPage();
  if (isSlow) await slowDown(page);
  return page;
}

/** How long (ms) it takes from the opening of an address until the patient sees `text`. */
export async function openingTime(page: Page, address: string, text: string): Promise<number> {
  await page.addInitScript((wanted) => bench.watch(wanted), text);
  await page.goto(address);
  return page.evaluate(async () => (await bench.seen).at - performance.timeOrigin);
}

const control = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('tab', { name, exact: true }))
    .filter({ visible: true })
    .last();

export const tap = (page: Page, name: string | RegExp) => control(page, name).tap();

/** How long (ms) it takes from a tap until the patient sees `text`, without the platform's own time. */
export async function tapTime(page: Page, name: string | RegExp, text: string): Promise<number> {
  await page.evaluate((wanted) => bench.watch(wanted), text);
  await tap(page, name);
  const { tapped, at, platform } = await page.evaluate(() => bench.seen);
  return at - tapped - platform;
}

type Options = {
  /** Pause (ms) before the tap, in which the current screen can finish its work in the background. */
  timeToLook?: number;
  /** Length (ms) of a timer with which the app delays the next screen on purpose. The timer is skipped. */
  skippedTimer?: number;
};

/** Taps, and measures the screen that opens, without the platform's own time. */
export async function openScreen(
  page: Page,
  name: string | RegExp,
  text: string,
  { timeToLook = 1000, skippedTimer }: Options = {},
): Promise<Opening> {
  await page.waitForTimeout(timeToLook);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scriptTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find((metric) => metric.name === 'ScriptDuration')?.value ?? 0);
  };
  await page.evaluate((wanted) => bench.watch(wanted), text);
  if (skippedTimer) await page.evaluate((length) => bench.skipTimer(length), skippedTimer);
  const button = control(page, name);
  // Scrolls to the button and waits until it can be tapped, but doesn't tap yet.
  await button.tap({ trial: true });
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const before = await scriptTime();
  // Taps by position, because the search for the button's name would count as a script of the page.
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  const { tapped, at, platform, elements } = await page.evaluate(() => bench.seen);
  const script = (await scriptTime()) - before;
  await session.detach();
  return { wait: at - tapped - platform, script, elements };
}

/** Opens the app and signs in. Resolves to the time (ms) from the last tap until the home screen is visible. */
export async function signIn(page: Page, app: string, { login, password }: Login): Promise<number> {
  await openingTime(page, app, 'password');
  await page.getByRole('textbox', { name: 'CPF ou Email' }).fill(login);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  return tapTime(page, 'Acessar conta', 'Psicólogo(a)');
}

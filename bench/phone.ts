import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import type { Login } from '../journeys/kit';

/**
 * What the patient waited for, from her tap on, in milliseconds; `platform` of it were the platform's own. `elements`
 * were then in sight.
 */
type Wait = { tapped: number; at: number; platform: number; elements: number };

/** A new screen: how long she waited for it, how long its scripts ran, and of how many elements it is made. */
export type Opening = { wait: number; script: number; elements: number };

declare global {
  // In the measured pages: inPage.js
  var bench: {
    /** Begins to wait for a text, the name of a control, or a field of this type. */
    watch(text: string): void;
    seen: Promise<Wait>;
    watchPictures(count: number): void;
    scrollThrough(text: string): Promise<number>;
  };
}

/** An old phone: a page of its own, with a processor four times slower. */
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
  const session = await context.newCDPSession(page);
  if (isSlow) await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  return page;
}

/** How long it takes from the opening of an address until the patient sees `text`. */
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

/** How long it takes from a tap until the patient sees `text`, without the platform's own time. */
export async function tapTime(page: Page, name: string | RegExp, text: string): Promise<number> {
  await page.evaluate((wanted) => bench.watch(wanted), text);
  await tap(page, name);
  const { tapped, at, platform } = await page.evaluate(() => bench.seen);
  return at - tapped - platform;
}

/** Time to look at a screen before the next tap. Work that she never waits for ends meanwhile. */
const timeToLook = 1200;

/** Taps and measures the screen that comes, without the platform's own time. */
export async function openScreen(page: Page, name: string | RegExp, text: string): Promise<Opening> {
  await page.waitForTimeout(timeToLook);
  const button = control(page, name);
  await button.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await button.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const scriptTime = async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    return 1000 * (metrics.find((metric) => metric.name === 'ScriptDuration')?.value ?? 0);
  };
  await page.evaluate((wanted) => bench.watch(wanted), text);
  const before = await scriptTime();
  // Not by the button's name: the search for it would count as a script of the page.
  await page.touchscreen.tap(x + width / 2, y + height / 2);
  const { tapped, at, platform, elements } = await page.evaluate(() => bench.seen);
  const script = (await scriptTime()) - before;
  await session.detach();
  return { wait: at - tapped - platform, script, elements };
}

/** Opens the app, signs in, and tells how long it took from then on until the home was there. */
export async function signIn(page: Page, app: string, { login, password }: Login): Promise<number> {
  await openingTime(page, app, 'password');
  await page.getByRole('textbox', { name: 'CPF ou Email' }).fill(login);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  return tapTime(page, 'Acessar conta', 'Psicólogo(a)');
}

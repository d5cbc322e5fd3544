import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import type { Login } from '../journeys/kit';

/** What the patient waited for, from her tap on, in milliseconds; `platform` of it were the platform's own. */
type Wait = { tapped: number; at: number; platform: number };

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

export const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('tab', { name, exact: true }))
    .filter({ visible: true })
    .last()
    .tap();

/** How long it takes from a tap until the patient sees `text`, without the platform's own time. */
export async function tapTime(page: Page, name: string | RegExp, text: string): Promise<number> {
  await page.evaluate((wanted) => bench.watch(wanted), text);
  await tap(page, name);
  const { tapped, at, platform } = await page.evaluate(() => bench.seen);
  return at - tapped - platform;
}

/** Opens the app, signs in, and tells how long it took from then on until the home was there. */
export async function signIn(page: Page, app: string, { login, password }: Login): Promise<number> {
  await openingTime(page, app, 'password');
  await page.getByRole('textbox', { name: 'CPF ou Email' }).fill(login);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  return tapTime(page, 'Acessar conta', 'Psicólogo(a)');
}

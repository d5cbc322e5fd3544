import { join } from 'node:path';
import type { Browser, Page } from '@playwright/test';
import type { World } from '../journeys/kit/world';
import { openingTime, openPhone, tap, tapTime } from './phone';

/** How long (ms) the app gives the platform to open the session before it requests admission. */
const sessionTime = 3000;

/**
 * Two times (ms): from the platform's message that the call begins to the sheet that lets the patient in, and from the
 * tap there until both sides see each other.
 */
export async function enterCall(
  browser: Browser,
  app: string,
  { page, world }: { page: Page; world: World },
) {
  const { login } = world.logins.one;
  const attendances: { id: number; kind: string; patient: string }[] = await (
    await fetch(`${app}/control/attendances`)
  ).json();
  const attendance = attendances.find(({ kind, patient }) => kind === 'immediate' && patient.includes(login));
  await page.evaluate(() => bench.watch('Tudo pronto para sua consulta'));
  const called = Date.now();
  await fetch(`${app}/control/attendances/${attendance?.id}/call`, { method: 'POST' });
  const sheet = (await page.evaluate(() => bench.seen)).at - called;

  const professional = await openPhone(browser, { isSlow: false });
  await professional.goto(`${app}/professional`);
  const waiting = professional
    .getByRole('listitem')
    .filter({ hasText: login })
    .filter({ hasText: 'immediate' });
  await waiting.getByRole('button', { name: 'Talk' }).click();
  await professional.locator('video.own').waitFor();
  const pictures = (await pictureTime(page, 'Iniciar consulta')) - sessionTime;
  await professional.context().close();
  await page.context().close();
  return { sheet, pictures };
}

/**
 * The yardsticks for both times: the same sheet, opened by a plain tap, and a call between two pages without the app.
 */
export async function openPlainCall(browser: Browser, address: string) {
  const page = await openPhone(browser);
  await openingTime(page, address, 'Next');
  await tapTime(page, 'Sheet', 'Open');
  const plainSheet = await tapTime(page, 'Open', 'Tudo pronto para sua consulta');

  const bare = { path: join(__dirname, 'bareCall.html') };
  await page.context().route('**/bare-call', (route) => route.fulfill(bare));
  const other = await page.context().newPage();
  await other.goto(`${address}/bare-call#called`);
  await other.locator('video').waitFor();
  await page.goto(`${address}/bare-call`);
  const plainPictures = await pictureTime(page, 'Call');
  await page.context().close();
  return { plainSheet, plainPictures };
}

/** The time (ms) from a tap until both videos of a call play. */
async function pictureTime(page: Page, name: string) {
  await page.evaluate(() => bench.watchPictures(2));
  await tap(page, name);
  const { tapped, at } = await page.evaluate(() => bench.seen);
  return at - tapped;
}

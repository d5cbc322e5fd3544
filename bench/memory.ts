import type { Browser, Page } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { openPhone, signIn, tap } from './phone';
import type { Part } from './table';

const consultations = 20;

/** What the page holds once nothing is left that it could let go of. */
async function usedMemory(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('HeapProfiler.collectGarbage');
  const { usedSize, embedderHeapUsedSize } = await session.send('Runtime.getHeapUsage');
  await session.detach();
  return usedSize + embedderHeapUsedSize;
}

/** What the app holds after each of many consultations in a row. */
async function holdConsultations(browser: Browser, app: string, count: number): Promise<number[]> {
  const world = await World.create(app);
  const page = await openPhone(browser, { isSlow: false, hasWaits: false });
  await signIn(page, app, world.logins.one);
  const memory: number[] = [];
  const next = page.getByRole('button', { name: /^(Continuar|Iniciar consulta)$/ });
  // The app listens to the queue once the home has had time to load.
  await page.waitForTimeout(6000);
  while (memory.length < count) {
    const attendance = await world.call('one');
    await page.evaluate(() => bench.watchPictures(2));
    // Through the guide and its tips.
    let tapped: string | null = '';
    while (tapped !== 'Iniciar consulta') tapped = await next.evaluate(press);
    await page.evaluate(() => bench.seen);
    await world.hangUp(attendance);
    await tap(page, 'Agora não');
    await page.getByRole('button', { name: 'Meu Perfil' }).waitFor();
    memory.push(await usedMemory(page));
  }
  await page.context().close();
  return memory;
}

/** In one step, for the button may be another one a moment later. */
function press(button: HTMLElement | SVGElement) {
  button.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  return button.textContent;
}

/** What the app holds after many consultations, beside what it held after the second. */
export function memory(browser: Browser, app: string): Part {
  let held: number[] = [];
  return {
    rounds: 1,
    async round() {
      held = await holdConsultations(browser, app, consultations);
    },
    rows: () => [
      [`memory after ${consultations} consultations`, held.at(-1) ?? Number.NaN, held[1] ?? Number.NaN, 1.1],
    ],
  };
}

import type { Browser } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { openingTime, openPhone, signIn } from './phone';
import { Samples } from './samples';
import type { Part } from './table';

/** From the opening of the app to the sign-in screen, and from there to the home. */
export function start(browser: Browser, app: string, yardstick: string): Part {
  const times = new Samples();

  async function open(address: string, text: string) {
    const page = await openPhone(browser, { hasWaits: false });
    const time = await openingTime(page, address, text);
    await page.context().close();
    return time;
  }

  async function reachHome() {
    const world = await World.create(app);
    const page = await openPhone(browser);
    const time = await signIn(page, app, world.logins.one);
    await page.context().close();
    return time;
  }

  return {
    async round() {
      times.add({
        plain: await open(yardstick, 'Next'),
        start: await open(app, 'password'),
        home: await reachHome(),
      });
    },
    rows: () => [
      ['the sign-in screen', times.of('start'), times.of('plain'), 1.3],
      ['the home after "Acessar conta"', times.of('home'), times.of('plain'), 1.3],
    ],
  };
}

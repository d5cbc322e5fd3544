/*
 * Opens three pages per round, each in a context of its own, so that none finds anything the one
 * before has stored. The times gather under three names, and both figures are set against the same
 * plain time.
 */
import type { Browser } from '@playwright/test';
import { World } from '../journeys/kit/world';
import type { Part } from './goals';
import { openingTime, openPhone, signIn } from './phone';
import { Samples } from './samples';

/**
 * Measures how long the app needs to open the sign-in screen, and from there the home screen. An empty app
 * is the yardstick.
 */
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
    // Keeps the waits: `signIn` only counts from the last tap, when the sign-in screen is already
    // there.
    const page = await openPhone(browser);
    const time = await signIn(page, app, world.logins.one);
    await page.context().close();
    return time;
  }

  return {
    rounds: 8,
    async round() {
      // The awaits run in this order, so the measurements never overlap.
      times.add({
        plain: await open(yardstick, 'Next'),
        signIn: await open(app, 'password'),
        home: await reachHome(),
      });
    },
    figures: () => ({
      signIn: [times.of('signIn'), times.of('plain')],
      home: [times.of('home'), times.of('plain')],
    }),
  };
}

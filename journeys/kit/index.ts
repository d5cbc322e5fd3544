import { test as base, expect } from '@playwright/test';
import { collectErrors } from './errors';
import { reportShownKeys } from './shownKeys';
import { World } from './world';

export { expect } from '@playwright/test';
export { look } from './look';
export { passGuide } from './passGuide';
export { signIn, signInAs } from './signIn';
export type { Login } from './world';

type Fixtures = {
  world: World;
  /** Announces an error of the page that belongs to the journey; any other one fails it. */
  announceError: (pattern: RegExp) => void;
};

export const test = base.extend<Fixtures>({
  world: async ({ baseURL }, use) => {
    await use(await World.create(baseURL ?? ''));
  },

  announceError: [
    async ({ context }, use) => {
      const errors = collectErrors(context);
      await context.addInitScript(reportShownKeys);
      await use(errors.announce);
      expect(errors.unexpected(), 'errors in the page').toEqual([]);
    },
    { auto: true },
  ],
});

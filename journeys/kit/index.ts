import { test as base, expect } from '@playwright/test';
import { collectErrors } from './errors';
import { type Fault, prepareFault, reportFault } from './faults';
import { World } from './world';
import { reportWrongTexts } from './wrongTexts';

export { expect } from '@playwright/test';
export { chooseProfessional, tapAtHome } from './chooseAtHome';
export { button, heading, home, loginForm, tap } from './finders';
export { joinQueue } from './joinQueue';
export { look } from './look';
export { passGuide } from './passGuide';
export { setClocks } from './setClocks';
export { setInBackground } from './setInBackground';
export { signIn, signInAs } from './signIn';
export { swipe } from './swipe';
export { everyTime, type Login } from './world';

type Fixtures = {
  /** Set by `npm run faults`: the request that fails in this run of the journey. */
  fault: Fault | undefined;
  world: World;
  /** Allows an error of the page that the journey causes on purpose. Any other error fails the journey. */
  allowError: (pattern: RegExp) => void;
};

export const test = base.extend<Fixtures>({
  fault: [undefined, { option: true }],

  world: async ({ baseURL, context, fault }, use, info) => {
    const world = await World.create(baseURL ?? '');
    if (fault) await prepareFault(world, fault);
    await use(world);
    if (fault) info.annotations.push(...(await reportFault(world, fault, context)));
  },

  allowError: [
    async ({ context }, use) => {
      const errors = collectErrors(context);
      await context.addInitScript(reportWrongTexts);
      await use(errors.allow);
      expect(errors.unexpected(), 'errors in the page').toEqual([]);
    },
    { auto: true },
  ],
});

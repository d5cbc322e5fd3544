import { expect, type Locator, type Page } from '@playwright/test';
import { button } from './finders';

/**
 * Taps a card of the home screen until `effect` is visible. Right after the sign-in, today's appointment may appear
 * above the card and move it, so that the first tap misses.
 */
export async function tapAtHome(page: Page, name: string | RegExp, effect: Locator) {
  await expect(async () => {
    if (!(await effect.isVisible())) await button(page, name).tap({ timeout: 2000 });
    await expect(effect).toBeVisible({ timeout: 2000 });
  }).toPass();
}

/** Taps a professional on the home screen, and opens the choice between now and later. */
export async function chooseProfessional(page: Page, name: RegExp) {
  const yes = page.getByRole('dialog').getByRole('button', { name: 'Sim' });
  await tapAtHome(page, name, yes);
  await yes.tap();
}

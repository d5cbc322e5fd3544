import type { Page } from '@playwright/test';

/** Screens keep what lies below them in the page, unseen: only what a patient can see counts. */
export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });

/** By its whole name, or by a pattern where that holds more than its title. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

export const tap = (page: Page, name: string | RegExp) => button(page, name).tap();

/** Stands at the top of the home, and nowhere else. */
export const home = (page: Page) => button(page, 'Meu Perfil');

export const loginForm = (page: Page) => page.getByRole('form', { name: 'Acesse sua conta' });

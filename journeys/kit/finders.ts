import type { Page } from '@playwright/test';

/** Finds only visible headings: the screens below the current one stay in the page, but hidden. */
export const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });

/** Finds a button by its whole name. Pass a pattern if the name contains more than the title. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

export const tap = (page: Page, name: string | RegExp) => button(page, name).tap();

/** The button at the top of the home screen. No other screen has it. */
export const home = (page: Page) => button(page, 'Meu Perfil');

export const loginForm = (page: Page) => page.getByRole('form', { name: 'Acesse sua conta' });

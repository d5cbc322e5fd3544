import type { Page } from '@playwright/test';
import type { Login } from './world';

/** Fills in and submits the login form, which must be open. */
export async function signIn(page: Page, { login, password }: Pick<Login, 'login' | 'password'>) {
  await page.getByRole('textbox', { name: /^(CPF ou Email|Login)$/ }).fill(login);
  await page.getByLabel('Senha', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Acessar conta' }).tap();
}

/** Opens the app and signs in, for journeys that start after the login. */
export async function signInAs(page: Page, login: Login) {
  await page.goto('/');
  await signIn(page, login);
}

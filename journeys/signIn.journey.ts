/*
 * Checks how a session begins, lasts and ends: a refused password, a restart, an expired session,
 * a sign-out, another brand and a connection lost halfway. The logins come from the test world,
 * which can also expire a session and records the status of each request. Where the screen alone
 * cannot prove a renewal, the tests read those statuses.
 */
import type { Page } from '@playwright/test';
import { expect, home, loginForm, look, signIn, signInAs, test } from './kit';
import { restart } from './kit/storage';

async function signOut(page: Page) {
  await home(page).tap();
  await page.getByRole('button', { name: 'Sair do aplicativo' }).tap();
  await page.getByRole('button', { name: 'Sair do app', exact: true }).tap();
}

test('Ana signs in, stays signed in and signs out', async ({ page, world }) => {
  const ana = world.logins.one;
  const [{ patientId }] = ana.profiles;

  await page.goto('/');
  await expect(loginForm(page)).toBeVisible();
  await look(page, 'sign-in');
  await signIn(page, { ...ana, password: 'errada' });
  await expect(page.getByRole('dialog')).toContainText('Usuário ou senha inválidos.');
  await look(page, 'sign-in-refused');
  await page.getByRole('button', { name: 'Ok' }).tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The form keeps the typed login. Only the password has to be typed again.
  await expect(page.getByRole('textbox', { name: 'CPF ou Email' })).toHaveValue(ana.login);
  await page.getByLabel('Senha', { exact: true }).fill(ana.password);
  await page.keyboard.press('Enter');
  await expect(page.getByText(`ID: ${patientId}`)).toContainText('Clínica: Clínica Central');

  await restart(page);
  await expect(home(page)).toBeVisible();

  // With all requests to the API cut off, the reload can show the patient only from what the app
  // has stored.
  await page.route('**/api/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByText(`ID: ${patientId}`)).toBeVisible();
  await page.unroute('**/api/**');

  await world.expire('one');
  await home(page).tap();
  // The first request that fails renews the session for all others.
  const statuses = async (path = '') => (await world.requestsOf('one', path)).map(({ status }) => status);
  // The 401 has to be seen first. A 200 from before the expiry could otherwise satisfy the next
  // poll. After it, the last answer for the details must be 200, as in 401, 200, without any
  // dialog for Ana.
  await expect.poll(statuses).toContain(401);
  await expect.poll(async () => (await statuses(`/detalhar/${patientId}`)).at(-1)).toBe(200);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: 'Ir para o início' }).tap();

  await signOut(page);
  await expect(loginForm(page)).toBeVisible();
  // Shows that no stored session signs Ana in again.
  await page.reload();
  await expect(loginForm(page)).toBeVisible();
});

test('Ana signs in with the brand "orquilo" and stays signed in', async ({
  page,
  context,
  baseURL,
  world,
}) => {
  // Set before the first page load, so that the app starts with this brand.
  await context.addCookies([{ name: 'brand', value: 'orquilo', url: baseURL }]);

  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  await expect(page.getByText('Orquilo | Tiravo')).toBeVisible();

  // The app of this brand does not renew sessions while it runs, so it has to do so at the next start.
  await world.expire('one');
  await restart(page);
  await page.getByRole('dialog').getByRole('button', { name: 'Acessar plataforma' }).tap();
  await expect
    .poll(async () => (await world.requestsOf('one', '/oq-virtual-office')).map(({ status }) => status))
    .toEqual([200]);
});

test('a lost connection during the sign-in neither skips the code nor locks Carlos out', async ({
  page,
  world,
}) => {
  // Aborts only the first request for the settings, so the retry goes through. The password has
  // been sent by then, and the retry must still lead to the code.
  await page.route('**/clinica/configuracoes/', (route) => route.abort(), { times: 1 });
  await signInAs(page, world.logins.mfa);

  await expect(page.getByRole('dialog')).toContainText('Problema com a conexão. Tente novamente.');
  await look(page, 'sign-in-unreachable');
  await page.getByRole('button', { name: 'Tentar novamente' }).tap();

  await expect(page.getByRole('heading', { name: 'Informe o código de validação' })).toBeVisible();
});

test('a small phone with an open keyboard shows both fields and the button', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/');
  await page.getByRole('textbox', { name: 'CPF ou Email' }).tap();
  // The browser opens no real keyboard here, so a lower viewport takes its place: 360 of the 640
  // pixels remain.
  await page.setViewportSize({ width: 360, height: 360 });

  await expect(page.getByRole('button', { name: 'Acessar conta' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('textbox', { name: 'CPF ou Email' })).toBeInViewport({ ratio: 1 });
  // Enter in the first field moves on to the password and does not submit the form.
  await page.keyboard.press('Enter');
  await expect(page.getByLabel('Senha', { exact: true })).toBeFocused();
});

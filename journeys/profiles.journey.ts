import type { Page } from '@playwright/test';
import { expect, home, loginForm, look, signInAs, test } from './kit';
import { restart } from './kit/storage';
import type { World } from './kit/world';

const profile = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });
const back = (page: Page) => page.getByRole('button', { name: 'Voltar' }).tap();
const codeField = (page: Page) => page.getByRole('textbox', { name: 'Informe o código de validação' });

async function typeCode(page: Page, code: string) {
  await codeField(page).fill(code);
  await page.getByRole('button', { name: 'Validar código' }).tap();
}

/** Waits for the mail with this number and reads the code in it. */
async function codeFrom(world: World, count: number): Promise<string> {
  await expect.poll(async () => (await world.mailOf('family')).length).toBe(count);
  return (await world.mailOf('family')).at(-1)?.code ?? '';
}

test('Beatriz opens the profile of her second child, accepts the terms and enters a code', async ({
  page,
  world,
}) => {
  await page.clock.install();
  await signInAs(page, world.logins.family);
  await expect(profile(page, 'Clara Lima')).toBeVisible();
  await look(page, 'profile-choice');
  await profile(page, 'Clara Lima').tap();

  await expect(page.getByRole('heading', { name: 'Termos de Uso' })).toBeVisible();
  await expect(page.getByText('Clínica Aurora').filter({ visible: true })).toHaveCount(1);
  await look(page, 'terms-of-use');
  await page.getByRole('button', { name: 'Li e aceito o termo de uso' }).tap();

  await expect(page.getByText(/Solicite o recebimento de um novo código em 4:5\d/)).toBeVisible();
  await look(page, 'second-factor');
  const lateCode = await codeFrom(world, 1);
  await page.clock.fastForward('06:00');
  await expect(page.getByRole('alert')).toHaveText('Seu código expirou!');
  await expect(codeField(page)).not.toBeEditable();
  await look(page, 'second-factor-expired');
  await page.getByRole('button', { name: 'Receber novo código' }).tap();

  await expect(codeField(page)).toBeEditable();
  await typeCode(page, lateCode);
  await expect(page.getByRole('alert')).toHaveText('Código incorreto. Tente novamente.');
  await look(page, 'second-factor-wrong');
  await expect(codeField(page)).toBeFocused();
  await typeCode(page, await codeFrom(world, 2));

  await expect(home(page)).toBeVisible();
  const [, , clara] = world.logins.family.profiles;
  await expect(page.getByText(`ID: ${clara?.patientId}`)).toContainText('Clínica: Clínica Aurora');
  await restart(page);
  await expect(page.getByText('Seu código expirou!')).toBeVisible();
});

test('Beatriz can leave the code screen in several ways, and none of them skips the code', async ({
  page,
  world,
}) => {
  await signInAs(page, world.logins.family);
  // The back button must return to the choice of profiles. The home screen needs a chosen profile.
  await page.getByRole('button', { name: 'Precisa de ajuda?' }).tap();
  await back(page);
  await profile(page, 'Clara Lima').tap();
  await page.getByRole('button', { name: 'Li e aceito o termo de uso' }).tap();
  await codeFrom(world, 1);

  // The support chat's button to the home screen must not skip the code.
  await page.getByRole('button', { name: 'Conversar com Suporte' }).tap();
  await page.frameLocator('iframe').getByRole('button', { name: 'Voltar ao início' }).tap();
  await expect(codeField(page)).toBeEditable();

  // The terms are accepted, so the back button leads to the choice of profiles, also after a restart.
  await back(page);
  await profile(page, 'Clara Lima').tap();
  await expect(codeField(page)).toBeEditable();
  await restart(page);
  await expect(codeField(page)).toBeEditable();
  await back(page);
  await profile(page, 'Clara Lima').tap();
  await expect(codeField(page)).toBeEditable();
  expect(await world.mailOf('family')).toHaveLength(1);

  await back(page);
  await profile(page, 'Tomás Lima').tap();
  await expect(page.getByText('Clínica: Espaço Equilíbrio')).toBeVisible();
  await home(page).tap();
  await page.getByRole('button', { name: /Conta/ }).tap();

  await profile(page, 'Clara Lima').tap();
  for (const code of ['AAAAAA', 'BBBBBB', 'CCCCCC']) {
    await typeCode(page, code);
    await expect.poll(() => world.requestsOf('family', `/verificar-codigo/${code}`)).toHaveLength(1);
  }
  await expect(loginForm(page)).toBeVisible();
});

test('a family with the brand "orquilo" chooses a profile at every start', async ({
  page,
  context,
  baseURL,
  world,
}) => {
  await context.addCookies([{ name: 'brand', value: 'orquilo', url: baseURL }]);
  await signInAs(page, world.logins.family);
  await profile(page, 'Tomás Lima').tap();

  await expect(page.getByRole('heading', { name: 'Olá, Tomás!' })).toBeVisible();

  // Tomás was the wrong child. The home screen of this brand cannot change the profile, but a restart can.
  await restart(page);
  await profile(page, 'Beatriz Lima').tap();
  await expect(page.getByRole('heading', { name: 'Olá, Beatriz!' })).toBeVisible();
});

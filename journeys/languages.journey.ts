import type { Page } from '@playwright/test';
import { button, expect, home, passGuide, signIn, signInAs, tap, test } from './kit';
import type { World } from './kit/world';

const back = (page: Page) => tap(page, /^(Voltar|Back)$/);

const waiting = {
  status: 'AGUARDANDO_ATENDIMENTO',
  tipoProfissional: 'Médico(a)',
  idTipoProfissional: 'MEDICO',
};

async function seeSignIn(page: Page, { logins }: World) {
  await page.goto('/');
  await signIn(page, { ...logins.one, password: 'errada' });
  await tap(page, 'Ok');
  await tap(page, 'Esqueceu sua senha?');
  await page.getByRole('textbox', { name: 'Email ou CPF' }).fill(logins.inactive.login);
  await tap(page, 'Continuar');
  await tap(page, 'Não');
}

async function seeGate(page: Page, { logins }: World) {
  await signInAs(page, logins.family);
  await tap(page, /^Clara Lima/);
  await tap(page, 'Li e aceito o termo de uso');
  await expect(page.getByRole('textbox', { name: 'Informe o código de validação' })).toBeVisible();
}

async function seeHome(page: Page, world: World) {
  await page.goto(await world.link('one', 'redirecionar/{token}'));
  for (const tab of (await page.getByRole('tab').all()).reverse()) await tab.tap();
  await tap(page, /^Médico/);
  await tap(page, 'Sim');
  await expect(button(page, 'Agora mesmo')).toBeVisible();
  await back(page);
  await home(page).tap();
  await tap(page, /^Senha/);
  await expect(page.getByLabel('Confirmar nova senha')).toBeVisible();
  await back(page);
  await back(page);
}

async function seeQueue(page: Page, world: World) {
  const { immediate } = world.nodesOf('one');
  await page.clock.fastForward(5000);
  await world.realtime.put(immediate, { filaAtendimento: waiting });
  await passGuide(page);
  const attendance = await world.call('one');
  await tap(page, 'Iniciar consulta');
  await expect(page.getByRole('timer')).toBeVisible();
  await world.hangUp(attendance);
  await tap(page, 'Agora não');
}

test.describe('on a phone that speaks English', () => {
  test.use({ locale: 'en-US' });

  // Every journey fails on a key that is shown; this one walks through the screens.
  test('every screen has words', async ({ page, world }) => {
    await page.clock.install();
    await seeSignIn(page, world);
    await seeGate(page, world);
    await seeHome(page, world);
    await seeQueue(page, world);
    await expect(page.getByRole('tab', { name: 'Start' })).toBeVisible();
  });
});

import type { Page } from '@playwright/test';
import { expect, passGuide, signIn, signInAs, test } from './kit';
import type { World } from './kit/world';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const back = (page: Page) => button(page, /^(Voltar|Back)$/).tap();

const waiting = {
  status: 'AGUARDANDO_ATENDIMENTO',
  tipoProfissional: 'Médico(a)',
  idTipoProfissional: 'MEDICO',
};

async function seeSignIn(page: Page, { logins }: World) {
  await page.goto('/');
  await signIn(page, { ...logins.one, password: 'errada' });
  await button(page, 'Ok').tap();
  await button(page, 'Esqueceu sua senha?').tap();
  await page.getByRole('textbox', { name: 'Email ou CPF' }).fill(logins.inactive.login);
  await button(page, 'Continuar').tap();
  await button(page, 'Não').tap();
}

async function seeGate(page: Page, { logins }: World) {
  await signInAs(page, logins.family);
  await button(page, /^Clara Lima/).tap();
  await button(page, 'Li e aceito o termo de uso').tap();
  await expect(page.getByRole('textbox', { name: 'Informe o código de validação' })).toBeVisible();
}

async function seeHome(page: Page, world: World) {
  await page.goto(await world.link('one', 'redirecionar/{token}'));
  for (const tab of (await page.getByRole('tab').all()).reverse()) await tab.tap();
  await button(page, /^Médico/).tap();
  await button(page, 'Sim').tap();
  await expect(button(page, 'Agora mesmo')).toBeVisible();
  await back(page);
  await button(page, 'Meu Perfil').tap();
  await button(page, /^Senha/).tap();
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
  await button(page, 'Iniciar consulta').tap();
  await expect(page.getByRole('timer')).toBeVisible();
  await world.hangUp(attendance);
  await button(page, 'Agora não').tap();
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

import type { Page } from '@playwright/test';
import { everyTime, expect, home, loginForm, look, signInAs, test } from './kit';
import type { World } from './kit/world';

const call = { status: 'CHAMADA_ATIVA', nomeProfissional: 'Dra. Lívia Prado', sexoProfissional: 'F' };
const ended = { chamadaEncerrada: 'true' };

const incomingCall = (page: Page) => page.getByRole('heading', { name: 'Chegou a sua vez' });
/** A step that a phone would take, such as ringing. The browser only lists these steps in the page. */
const step = (page: Page, words: string) =>
  page.getByTestId('device-steps').locator(`[data-step*="${words}"]`);

/** Signs in and waits until the platform's push messages reach this browser. */
async function signInOnThisDevice(page: Page, world: World) {
  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  await expect.poll(() => world.requestsOf('one', 'update-token-dispositivo')).not.toHaveLength(0);
}

test('a call rings when the closed app starts, until the call ends', async ({ page, world }) => {
  await signInOnThisDevice(page, world);

  await world.push('one', { state: 'closed', data: call });
  await page.reload();
  await expect(incomingCall(page)).toContainText('Dra. Lívia Prado');
  await look(page, 'incoming-call');
  await expect(step(page, 'ringing starts')).toHaveCount(1);

  await world.push('one', { state: 'background', data: ended });
  await expect(home(page)).toBeVisible();
  await expect(step(page, 'ringing stops')).toHaveCount(1);
});

test('Ana answers a call that started while the app was closed', async ({ page, world }) => {
  await signInOnThisDevice(page, world);
  await page.goto('about:blank');
  await expect.poll(() => world.isAppOpen('one')).toBe(false);
  const attendance = await world.call('one');
  await page.goto('/');
  await expect(incomingCall(page)).toContainText('Helena Prado');
  await page.getByRole('button', { name: 'Ir para consulta' }).tap();
  await expect(page.getByRole('heading', { name: 'Helena Prado' })).toBeVisible();
  await expect(step(page, 'ringing stops')).toHaveCount(1);
  await expect(page.getByRole('group', { name: 'Helena Prado' })).toBeVisible();
  await expect
    .poll(async () => (await world.requestsOf('one', `chamada/${attendance}/metrica`)).at(0)?.body)
    .toMatchObject({ status: 'CHAMADA_INICIADA' });
});

test('a declined call stops ringing, and the platform is informed', async ({ page, world }) => {
  await signInOnThisDevice(page, world);
  await world.push('one', { state: 'closed', data: { ...call, idAtendimento: '77' } });
  await page.reload();
  await page.getByRole('button', { name: 'Recusar chamada' }).tap();
  await expect(home(page)).toBeVisible();
  await expect(step(page, 'ringing stops')).toHaveCount(1);
  await expect
    .poll(async () => (await world.requestsOf('one', 'chamada/77/metrica')).at(0)?.body)
    .toMatchObject({ status: 'ATENDIMENTO_CANCELADO_PELO_PACIENTE' });
});

test('a call keeps ringing when the session expires, and the login opens after Ana has declined the call', async ({
  page,
  world,
}) => {
  await signInOnThisDevice(page, world);
  await world.expire('one', { refresh: true });
  const refusal = { times: everyTime, status: 400, body: { status: 400, msg: 'Sua senha foi alterada.' } };
  await world.scriptAnswer('one', { ...refusal, method: 'POST', path: '/usuario/login/', delayMs: 6000 });
  await home(page).tap();
  await world.push('one', { state: 'background', data: call });
  await expect(incomingCall(page)).toBeVisible();
  await expect.poll(async () => (await world.requestsOf('one', '/usuario/login'))[0]?.status).toBe(400);

  await page.getByRole('button', { name: 'Recusar chamada' }).tap();
  await expect(page.getByRole('dialog')).toBeVisible();
  await look(page, 'login-after-call');
  await page.getByRole('button', { name: 'Ok' }).tap();
  await expect(loginForm(page)).toBeVisible();
});

test('a call at the start of the app does not skip the code that the clinic requires', async ({
  page,
  world,
}) => {
  const code = page.getByRole('textbox', { name: 'Informe o código de validação' });
  await signInAs(page, world.logins.mfa);
  await expect.poll(() => world.mailOf('mfa')).toHaveLength(1);
  await code.fill((await world.mailOf('mfa')).at(-1)?.code ?? '');
  await page.getByRole('button', { name: 'Validar código' }).tap();
  await expect(home(page)).toBeVisible();
  await expect.poll(() => world.requestsOf('mfa', 'update-token-dispositivo')).not.toHaveLength(0);

  await world.push('mfa', { state: 'closed', data: call });
  await page.reload();
  await expect(incomingCall(page)).toBeVisible();
  await page.getByRole('button', { name: 'Ir para consulta' }).tap();
  await expect(code).toBeVisible();
});

test('a call that ended before the app has started does not ring', async ({ page, world }) => {
  await signInOnThisDevice(page, world);

  await world.push('one', { state: 'closed', data: call });
  await world.push('one', { state: 'closed', data: ended });
  await page.reload();
  await expect(step(page, 'app woken up')).toHaveCount(1);
  await page.waitForTimeout(3000);
  await expect(home(page)).toBeVisible();
  await expect(step(page, 'ringing')).toHaveCount(0);
});

test('a notice that arrives while the app is open stays visible until it is tapped', async ({
  page,
  world,
}) => {
  await signInOnThisDevice(page, world);

  const notification = { title: 'Seu exame está pronto', body: 'Abra o app para ver o resultado.' };
  await world.push('one', { state: 'active', notification, data: { idChamada: '77' } });
  await expect(page.getByRole('status')).toContainText(notification.title);
  await look(page, 'notice');
  await page.getByRole('status').tap();
  await expect(page.getByRole('status')).toHaveCount(0);

  await expect.poll(() => world.requestsOf('one', 'chamada/77/metrica')).toHaveLength(1);
});

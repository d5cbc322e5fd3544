import type { Page } from '@playwright/test';
import { button, expect, heading, look, signInAs, tap, test } from './kit';

const connectionError = (page: Page) =>
  page.getByRole('alert').filter({ hasText: 'não conseguimos conectar' });

async function openHub(page: Page) {
  await page.getByRole('tab', { name: 'Velmora plus' }).tap();
  await expect(heading(page, 'Corpo & Mente')).toBeVisible();
}

async function choosePartner(page: Page, partner: string, action = 'Continuar') {
  await tap(page, partner);
  await page.getByRole('dialog', { name: partner }).getByRole('button', { name: action }).tap();
}

/** Taps the button that opens the partner's page. Without a tap, the browser would block the new window. */
async function openPartner(page: Page) {
  await expect(heading(page, /^Estamos redirecionando você/)).toBeVisible();
  const [partner] = await Promise.all([page.waitForEvent('popup'), tap(page, 'Continuar')]);
  return partner;
}

test('Ana opens a yoga class, reads that another partner cannot be reached, and gets a code for better sleep', async ({
  page,
  context,
  world,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signInAs(page, world.logins.one);
  await openHub(page);
  await look(page, 'well-being');

  await tap(page, 'Yoga e Meditação');
  await expect(page.getByRole('dialog')).toContainText('Tenha aulas on-line');
  await look(page, 'well-being-partner');
  await tap(page, 'Continuar');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await look(page, 'well-being-redirect');
  const yogaPage = await openPartner(page);
  await expect(yogaPage).toHaveURL(/\/partner\/yoga$/);
  await yogaPage.close();
  await expect(heading(page, 'Corpo & Mente')).toBeVisible();

  await world.scriptAnswer('one', { path: '/financial/redirect-link', drop: true });
  await choosePartner(page, 'Seu Bem-estar Financeiro', 'Ver conteúdo');
  await expect(connectionError(page)).toBeVisible();
  await look(page, 'well-being-lost');
  await tap(page, 'Ok, entendi');
  await expect(connectionError(page)).toBeHidden();

  await choosePartner(page, 'Guia para Dormir', 'Gerar código');
  const code = `sono${world.logins.one.profiles[0].patientId}`;
  await expect(page.getByText(code)).toBeVisible();
  await tap(page, 'Copiar');
  await expect(page.getByRole('status')).toContainText('Código copiado!');
  await look(page, 'sleep-code');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(code);
  await tap(page, 'Ir para Noctali');
  const sleepPage = await openPartner(page);
  await expect(sleepPage).toHaveURL(/\/partner\/sono$/);
  await sleepPage.close();
  await tap(page, 'Agora não');
  await expect(heading(page, 'Corpo & Mente')).toBeVisible();
});

test('the digital academy opens after Ana has accepted its terms', async ({ page, world }) => {
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await openHub(page);
  await choosePartner(page, 'Academia digital');
  const terms = page.getByRole('dialog', { name: 'Termos de Uso' });
  await expect(terms.getByRole('button', { name: 'Aceitar' })).toBeDisabled();
  await look(page, 'academy-terms');
  await terms.getByRole('checkbox').tap();
  await terms.getByRole('button', { name: 'Aceitar' }).tap();
  const academy = await openPartner(page);
  await expect(academy).toHaveURL(/\/partner\/academia$/);
  await academy.close();

  // After three seconds the page opens the partner by itself, so the clock stands still until Ana has cancelled.
  await tap(page, 'Academia digital');
  const next = page
    .getByRole('dialog', { name: 'Academia digital' })
    .getByRole('button', { name: 'Continuar' });
  await next.tap({ trial: true });
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
  await next.tap();
  await expect(async () => {
    await page.clock.runFor(100);
    await expect(button(page, 'Cancelar')).toBeVisible({ timeout: 100 });
  }).toPass();
  // A new screen ignores taps at first.
  await page.clock.runFor(600);
  await tap(page, 'Cancelar');
  await page.clock.resume();
  await expect(heading(page, 'Corpo & Mente')).toBeVisible();
  expect(await world.requestsOf('one', '/vlm-plus/fitness-center')).toHaveLength(1);
});

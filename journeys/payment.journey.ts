import type { Page, Route } from '@playwright/test';
import { chooseProfessional, expect, heading, look, signInAs, tap, test } from './kit';
import { acceptToPay, exhaustConsultations, openCheckout } from './kit/checkout';
import { readStorage, restart } from './kit/storage';

const choose = (page: Page, name: string) => page.getByRole('checkbox', { name }).tap();

/** Chooses a time in the next month and goes on to the checkout. */
async function chooseTime(page: Page, hour: string) {
  await tap(page, /^Mês/);
  await page
    .getByRole('dialog')
    .getByText(/ de \d{4}$/)
    .nth(1)
    .tap();
  await page.getByRole('radio', { name: hour }).tap();
  await tap(page, 'Continuar');
  await tap(page, 'Pular');
  await tap(page, 'Confirmar e continuar');
  await acceptToPay(page);
}

test('Ana pays for an immediate consultation with a coupon and a new card', async ({ page, world }) => {
  await exhaustConsultations(world, 'one');
  await signInAs(page, world.logins.one);
  await openCheckout(page);

  await expect(heading(page, 'Detalhes do pagamento')).toBeVisible();
  await expect(page.getByText('R$ 100,00')).toBeVisible();
  await look(page, 'checkout');
  await page.getByLabel('Código').fill('verao');
  await tap(page, 'Aplicar');
  await expect(page.getByText('Este cupom expirou.').first()).toBeVisible();
  await look(page, 'checkout-coupon-refused');
  await page.getByLabel('Código').fill('vale20');
  await tap(page, 'Aplicar');
  await expect(page.getByText('R$ 80,00')).toBeVisible();
  await look(page, 'checkout-coupon');

  await choose(page, 'Cartão de crédito');
  await tap(page, 'Continuar');
  await expect(page.getByRole('checkbox', { name: '**** 4242' })).toBeChecked();
  await expect(page.getByRole('checkbox', { name: 'Adicionar novo cartão' })).toBeInViewport({ ratio: 1 });
  await look(page, 'checkout-cards');
  await choose(page, '**** 0002');
  await tap(page, 'Continuar');
  await expect(page.getByText('ATENÇÃO')).toBeVisible();
  await look(page, 'checkout-confirmation');
  await tap(page, 'Confirmar');
  await expect(heading(page, 'Confirme sua consulta')).toBeVisible();
  await tap(page, 'Confirmar');

  // The bank declines the card. Ana returns to the checkout and enters another one.
  await expect(page.getByText('O banco recusou este cartão. Escolha outro.')).toBeVisible();
  await look(page, 'checkout-card-declined');
  await page.getByRole('dialog', { name: 'Erro' }).getByRole('button').tap();
  await tap(page, 'Voltar');
  await tap(page, /Alterar$/);
  await choose(page, 'Cartão de crédito');
  await tap(page, 'Continuar');
  await choose(page, 'Adicionar novo cartão');
  await tap(page, 'Continuar');
  await expect(page.getByLabel('Número do cartão')).toBeVisible();
  await tap(page, 'Continuar');
  await expect(page.getByText('Preencha o CVV')).toBeVisible();
  await look(page, 'checkout-new-card-mistakes');
  await page.getByLabel('Número do cartão').fill('5555555555554444');
  await page.getByLabel('Nome impresso no cartão').fill('ANA P SOUZA');
  await page.getByLabel('Validade').fill('1239');
  await page.getByLabel('CVV').fill('987');
  await look(page, 'checkout-new-card');
  await tap(page, 'Continuar');
  await expect(page.getByText('**** 4444')).toBeVisible();
  await tap(page, 'Confirmar');
  await expect(heading(page, 'Confirme sua consulta')).toBeVisible();
  expect((await readStorage(page)).join()).not.toMatch(/5555 ?5555|ANA P SOUZA|12\/39/);
  await tap(page, 'Confirmar');

  await expect(heading(page, 'Guia de consulta')).toBeVisible();
  const [, entry, ...others] = await world.requestsOf('one', '/atendimento/novo/imediato');
  expect(entry?.body).toMatchObject({
    cupomDesconto: 'VALE20',
    pagamento: { idCartao: expect.any(Number), metodo: 'CARTAO_CREDITO' },
  });
  expect(others).toEqual([]);
});

test('Ana pays for an appointment with her main card', async ({ page, world }) => {
  await exhaustConsultations(world, 'one');
  const path = 'redirecionar/{token}/atendimento-agendado_1_MEDICO_agendamento-sem-preferencia';
  await page.goto(await world.link('one', path));
  await tap(page, 'Buscar por especialidade');
  await tap(page, /^Cardiologia/);
  await page
    .getByRole('button', { name: /^Dra?\. .*Cardiologia$/ })
    .first()
    .tap();
  await chooseTime(page, '14:00');

  await expect(heading(page, 'Pagamento da sua consulta')).toBeVisible();
  await expect(page.getByText('R$ 150,00')).toBeVisible();
  await look(page, 'booking-checkout');
  await page.getByLabel('Código').fill('SAUDE10');
  await tap(page, 'Aplicar');
  await expect(page.getByText('R$ 135,00')).toBeVisible();
  await look(page, 'booking-checkout-coupon');
  await choose(page, 'Cartão de crédito');
  await tap(page, 'Continuar');
  await expect(page.getByRole('checkbox', { name: '**** 4242' })).toBeChecked();
  await tap(page, 'Continuar');
  await tap(page, 'Confirmar');

  await expect(page.getByText('Você pagará R$ 135,00')).toBeVisible();
  await look(page, 'booking-paid-confirmation');
  // The platform books the appointment, but its answer is lost.
  const loseAnswer = async (route: Route) => {
    await route.fetch().catch(() => {});
    await route.abort();
  };
  await page.route('**/atendimento/novo/agendado/v2', loseAnswer, { times: 1 });
  await tap(page, 'Confirmar');
  await expect(page.getByText('•••• 4242 (Crédito)')).toBeVisible();
  await look(page, 'booking-paid-summary');
  expect(await world.requestsOf('one', '/atendimento/novo/agendado/v2')).toHaveLength(1);

  await tap(page, 'Voltar para o início');
  await page.getByRole('tab', { name: 'Consultas' }).tap();
  await page.getByRole('button').filter({ hasText: '14:00' }).tap();
  await page.getByRole('tab', { name: 'Pagamento' }).tap();
  await expect(page.getByText('R$ 150,00')).toBeInViewport();
  await expect(page.getByText('•••• 4242 (Crédito)').filter({ visible: true })).toBeVisible();
});

/** Goes from the home screen to the last step of a paid appointment with a nutritionist. */
async function prepareBooking(page: Page, hour: string) {
  await chooseProfessional(page, /^Nutricionista/);
  await tap(page, /^Prefiro agendar/);
  await tap(page, 'Buscar pelo nome do profissional');
  await page.getByRole('button', { name: /Nutri/ }).first().tap();
  await chooseTime(page, hour);
  await choose(page, 'Cartão de crédito');
  await tap(page, 'Continuar');
  await expect(page.getByRole('checkbox', { name: '**** 4242' })).toBeChecked();
  await tap(page, 'Continuar');
  await tap(page, 'Confirmar');
  await expect(heading(page, 'Confirme seu agendamento')).toBeVisible();
}

test('Fernanda tries to book again after a lost answer, and does not pay twice', async ({ page, world }) => {
  await world.changeRecord('incomplete', { telefoneCelular: '(11) 99999-0000' });
  await signInAs(page, world.logins.incomplete);
  await prepareBooking(page, '14:00');
  // The platform books the appointment. After that, no answer reaches the app.
  let isOffline = false;
  await page.route('**/api/**', async (route) => {
    if (route.request().url().endsWith('/atendimento/novo/agendado/v2')) {
      await route.fetch();
      isOffline = true;
    }
    await (isOffline ? route.abort() : route.fallback());
  });
  await tap(page, 'Confirmar');
  const message = page.getByRole('dialog', { name: 'Atenção' });
  await expect(message).toContainText('Ainda não sabemos se a sua consulta foi agendada.');
  await look(page, 'booking-unanswered');

  await page.unroute('**/api/**');
  await restart(page);
  await prepareBooking(page, '16:00');
  await tap(page, 'Confirmar');
  await expect(message).toContainText(/Sua consulta de .* às 14:00 já está agendada\./);
  await look(page, 'booking-booked-before');
  expect(await world.requestsOf('incomplete', '/atendimento/novo/agendado/v2')).toHaveLength(1);
});

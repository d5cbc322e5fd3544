import { button, expect, home, look, setClocks, signInAs, swipe, tap, test } from './kit';

test('Ana reads the advice from her twelfth consultation, and finds the list where she left it', async ({
  page,
  world,
}) => {
  await signInAs(page, world.logins.one);
  await page.getByRole('tab', { name: 'Consultas' }).tap();
  await expect(page.getByRole('heading', { name: 'Hoje você tem 1 consulta' })).toBeVisible();
  await look(page, 'appointments-booked');
  await page.getByRole('button', { name: 'Confirmar consulta' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Agora não' }).tap();
  await expect(page.getByRole('button', { name: 'Detalhes da Consulta' })).toBeVisible();
  expect(await world.requestsOf('one', '/listar/proximos')).not.toHaveLength(0);

  await page.getByRole('tab', { name: 'Realizadas' }).tap();
  const list = page.getByRole('tabpanel').filter({ hasText: 'Consultas realizadas' });
  await expect(list.getByRole('heading', { name: 'Consultas realizadas' })).toBeInViewport();
  await look(page, 'appointments-finished');
  await expect(async () => {
    await list.getByRole('button').last().scrollIntoViewIfNeeded();
    expect(await list.getByRole('button').count()).toBeGreaterThan(12);
  }).toPass();
  // While the list scrolls, its buttons are replaced. Only the date identifies an appointment.
  const date = (await list.getByRole('button').nth(11).innerText()).split('\n')[2];
  const twelfth = list.getByRole('button').filter({ hasText: date }).first();
  await twelfth.tap();

  await expect(page.getByRole('heading', { name: 'Orientações do profissional' })).toBeVisible();
  await look(page, 'appointment-guidance');
  await page.getByRole('button', { name: 'Voltar' }).tap();
  await expect(twelfth).toBeInViewport();

  await page.getByRole('tab', { name: 'Canceladas' }).tap();
  await expect(page.getByRole('heading', { name: 'Consultas canceladas' })).toBeInViewport();
  await look(page, 'appointments-cancelled');
});

test('Ana cancels an appointment through a mailed link, and gives a reason', async ({ page, world }) => {
  await signInAs(page, world.logins.one);
  await page.getByRole('tab', { name: 'Consultas' }).tap();
  await page.getByRole('button', { name: /^Sofia Meireles/ }).tap();
  await expect(page.getByRole('heading', { name: 'Teste a chamada antes da consulta' })).toBeVisible();
  await look(page, 'appointment-booked');
  await page.getByRole('button', { name: 'Voltar' }).tap();

  const details = (await world.requestsOf('one')).findLast(({ path }) =>
    path.includes('/atendimento/detalhar/'),
  );
  const id = details?.path.split('/').at(-1);
  await page.goto(await world.link('one', `redirecionar/{token}/atendimento_1_${id}_cancelar`));
  const reasons = page.getByRole('dialog', { name: 'Cancelamento de consulta' });
  await reasons.getByRole('button', { name: /^Selecione o motivo/ }).tap();
  await page.getByRole('radio', { name: 'Tenho outro compromisso' }).tap();
  await reasons.getByRole('button', { name: 'Confirmar' }).tap();
  await expect(page.getByRole('dialog', { name: /cancelad/ })).toBeVisible();
  await look(page, 'appointment-cancelled');
  expect(await world.requestsOf('one', '/atendimento/cancelar')).toMatchObject([
    { body: { idAtendimento: Number(id) } },
  ]);
});

test('Ana confirms an appointment for today, tests the call and moves the appointment to another time', async ({
  page,
  world,
}) => {
  const today = new Date().toLocaleDateString('sv-SE', { timeZone: 'America/Sao_Paulo' });
  // One hour before the appointment. On Ana's phone, whose clock is wrong, the appointment seems to be over.
  await setClocks(page, new Date(`${today}T14:00:00-03:00`), new Date(`${today}T17:00:00-03:00`));
  await signInAs(page, world.logins.one);
  await expect(page.getByRole('heading', { name: 'Hoje você tem 1 Consulta!' })).toBeVisible();
  await look(page, 'home-today');
  // The appointment covers much of a small screen, so the page has to scroll there, too.
  await swipe(page, page.getByRole('button', { name: 'Confirmar consulta' }), 'up');
  await expect(page.getByRole('heading', { name: 'Olá, Ana!' })).not.toBeInViewport();

  await page.getByRole('button', { name: 'Confirmar consulta' }).tap();
  const confirmed = page.getByRole('dialog', { name: 'Sua consulta foi confirmada' });
  await expect(confirmed).toBeVisible();
  await look(page, 'presence-confirmed');
  await confirmed.getByRole('button', { name: 'Agora não' }).tap();

  await page.getByRole('button', { name: 'Testar chamada' }).tap();
  const offer = page.getByRole('dialog', { name: 'Vai usar este aparelho?' });
  await look(page, 'call-test-offer');
  await offer.getByRole('button', { name: 'Continuar' }).tap();
  await expect(offer).toBeHidden();
  await page.getByRole('button', { name: 'Continuar' }).tap();
  const result = page.getByRole('dialog', { name: 'Teste realizado' });
  await expect(result).toBeVisible();
  await look(page, 'call-test-result');
  await result.getByRole('button', { name: 'Ir para Consultas' }).tap();

  await page.getByRole('button', { name: /^Sofia Meireles/ }).tap();
  const before = await world.upcomingOf('one');
  await page.getByRole('button', { name: 'Reagendar' }).tap();
  await page.getByRole('radio', { name: '17:30' }).tap();
  await look(page, 'reschedule-time');
  await tap(page, 'Continuar');
  await tap(page, 'Pular');
  await tap(page, 'Confirmar e continuar');
  await expect(page.getByRole('heading', { name: 'Confirme seu agendamento' })).toBeVisible();
  await look(page, 'reschedule-confirmation');
  await button(page, 'Confirmar').dblclick();
  await expect(button(page, 'Voltar para o início')).toBeVisible();
  await look(page, 'reschedule-summary');

  const after = await world.upcomingOf('one');
  const ids = (list: typeof after) => list.map(({ idAtendimento }) => idAtendimento).sort();
  expect(ids(after)).toEqual(ids(before));
  expect(after.filter(({ dataAtendimentoFmt }) => dataAtendimentoFmt?.endsWith('17:30'))).toHaveLength(1);
  expect(await world.requestsOf('one', '/atendimento/reagendar')).toHaveLength(1);

  await tap(page, 'Voltar para o início');
  await expect(home(page)).toBeVisible();
});

import type { Page } from '@playwright/test';
import { expect, look, test } from './kit';
import type { World } from './kit/world';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** A mailed link opens the booking without a tap on the way. */
async function beginBooking(page: Page, world: World) {
  const path = 'redirecionar/{token}/atendimento-agendado_1_MEDICO_agendamento-sem-preferencia';
  await page.goto(await world.link('one', path));
  await expect(page.getByRole('heading', { name: /^Você tem preferência/ })).toBeVisible();
}

test('Ana finds a cardiologist and a free time', async ({ page, world }) => {
  await world.changeClinic('one', {
    flagVerificaPrimeiroAtendimento: true,
    textoPrimeiroAtendimento: 'Na primeira consulta com um especialista, tenha seus exames à mão.',
    textoPrimeiroAtendimentoComplemento: 'Ela dura cerca de quarenta minutos.',
  });
  await beginBooking(page, world);
  await look(page, 'booking-preference');

  await button(page, 'Buscar por especialidade').tap();
  await expect(page.getByRole('heading', { name: 'Especialidades disponíveis' })).toBeVisible();
  await look(page, 'booking-specialties');
  await button(page, /^Cardiologia/).tap();

  const professionals = page.getByRole('button', { name: /^Dra?\. .*Cardiologia$/ });
  await expect(professionals.first()).toBeVisible();
  await look(page, 'booking-professionals');
  const pages = async () => (await world.requestsOf('one', '/buscar/por/especialidade')).length;
  await expect(async () => {
    await professionals.last().scrollIntoViewIfNeeded();
    expect(await pages()).toBeGreaterThanOrEqual(4);
  }).toPass();

  await page.getByPlaceholder('Digite o nome do profissional').fill('sil');
  await expect(professionals.first()).toHaveText(/sil/i);
  await professionals.first().tap();
  const question = page.getByRole('dialog');
  await expect(question).toContainText('É a sua primeira consulta com');
  await look(page, 'booking-first-time');
  await question.getByRole('button', { name: 'Primeira consulta' }).tap();
  await expect(page.getByText('Ela dura cerca de quarenta minutos.')).toBeVisible();
  await look(page, 'booking-guidance');
  await button(page, 'Seguir com o agendamento').tap();

  const days = page.getByRole('radio', { name: /-feira, / });
  await expect(page.getByRole('heading', { name: 'Horários' })).toBeVisible();
  await look(page, 'booking-times');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await button(page, /^Mês/).tap();
  await page
    .getByRole('dialog')
    .getByText(/ de \d{4}$/)
    .nth(1)
    .tap();
  await expect(days).toHaveCount(3);
  await button(page, 'Próximo dia').tap();
  await expect(days.nth(1)).toBeChecked();
  await page.getByRole('radio', { name: '14:00' }).tap();
  await look(page, 'booking-time-chosen');
  await button(page, 'Continuar').tap();
  await expect(page.getByRole('heading', { name: /^Você tem arquivos/ })).toBeVisible();

  await button(page, 'Voltar').filter({ visible: true }).tap();
  await expect(page.getByRole('radio', { name: '14:00' })).toBeChecked();
});

test('without a preference Ana goes straight to the free times', async ({ page, world }) => {
  await beginBooking(page, world);
  await button(page, 'Não tenho preferência').tap();
  await expect(page.getByRole('heading', { name: 'Horários' })).toBeVisible();

  // Nobody works in the third month from now.
  await button(page, /^Mês/).tap();
  await page
    .getByRole('dialog')
    .getByText(/ de \d{4}$/)
    .nth(2)
    .tap();
  await expect(page.getByText('Não há horários para o mês selecionado.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Horários' })).toBeHidden();
  await look(page, 'booking-empty-month');
});

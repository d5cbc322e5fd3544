import type { Page } from '@playwright/test';
import { expect, heading, home, look, signInAs, tap, test } from './kit';

const field = (page: Page, label: string) =>
  page.getByLabel(label, { exact: true }).filter({ visible: true });

async function openForm(page: Page) {
  await home(page).tap();
  await tap(page, /^Conectar laboratórios/);
  await expect(page.getByRole('dialog')).toContainText('Onde posso encontrar minha senha?');
  await look(page, 'labs-help');
  await tap(page, 'Fechar');
  await expect(page.getByRole('dialog')).toHaveCount(0);
}

async function chooseLabs(page: Page) {
  await field(page, 'Laboratório').tap();
  await look(page, 'labs-list');
  await page.getByRole('checkbox', { name: 'Lab Centro' }).tap();
  await page.getByRole('checkbox', { name: 'Análises Horizonte' }).tap();
  await expect(field(page, 'Laboratório')).toHaveValue('Lab Centro; Análises Horizonte; ');
}

/** Goes back to a month in the open calendar. Waits after each tap until the calendar shows the next month. */
async function goBackToMonth(page: Page, month: string) {
  const shown = page.getByRole('dialog').getByText(/^\S+ \d{4}$/);
  for (let text = await shown.innerText(); text !== month; text = await shown.innerText()) {
    await tap(page, 'Mês anterior');
    await expect(shown).not.toHaveText(text);
  }
}

const consent = (page: Page) => page.getByRole('checkbox', { name: /^Declaro ter compartilhado/ });
const dashboard = (page: Page) => heading(page, 'Todos os seus exames');

test('Ana connects two laboratories, finds the results of May, reads one and downloads another', async ({
  page,
  world,
}) => {
  await signInAs(page, world.logins.one);
  await openForm(page);
  await chooseLabs(page);
  await field(page, 'Senha').fill('exame123');
  await look(page, 'labs-form');
  await tap(page, 'Conectar');
  await expect(consent(page)).toBeInViewport();
  expect(await world.requestsOf('one', '/connect')).toEqual([]);
  await consent(page).tap();
  await tap(page, 'Conectar');

  await expect(dashboard(page)).toBeVisible();
  await expect(page.getByText('Hemograma completo')).toBeVisible();
  await look(page, 'exams');
  const [sent] = await world.requestsOf('one', '/connect');
  expect(sent?.body).toMatchObject({ passwd: 'exame123', labList: ['CEN', 'HOR'] });

  await tap(page, 'Laboratório');
  await page.getByRole('checkbox', { name: 'Lab Centro' }).tap();
  await look(page, 'exams-labs');
  await tap(page, 'Aplicar');
  await expect(page.getByText('TSH e T4 livre')).toHaveCount(0);

  const year = new Date().getFullYear() - 1;
  for (const [chip, day] of [
    ['Data inicial', '1 Maio'],
    ['Data final', '31 Maio'],
  ] as const) {
    await tap(page, chip);
    await goBackToMonth(page, `Maio ${year}`);
    await page.getByRole('button', { name: day, exact: true }).tap();
    await look(page, `exams-${chip === 'Data final' ? 'period' : 'day'}`);
    await tap(page, 'Aplicar');
  }
  await expect(page.getByText('Glicemia de jejum')).toHaveCount(0);
  await look(page, 'exams-filtered');

  await tap(page, /Hemograma completo/);
  await look(page, 'exam-action');
  await tap(page, 'Aplicar');
  await expect(page.getByTitle('Hemograma completo')).toBeVisible();
  await look(page, 'exam-pdf');
  await page.getByRole('button', { name: 'Fechar', exact: true }).last().tap();

  await tap(page, /Colesterol total/);
  await page.getByRole('radio', { name: /Baixar exames/ }).tap();
  const download = page.waitForEvent('download');
  await tap(page, 'Aplicar');
  expect((await download).suggestedFilename()).toMatch(/^exame_Colesterol.*\.pdf$/);
});

test('after a wrong laboratory password Ana reads that the connection failed, and returns to the form', async ({
  page,
  world,
}) => {
  await signInAs(page, world.logins.one);
  await openForm(page);
  await chooseLabs(page);
  await field(page, 'Senha').fill('errada');
  await consent(page).tap();
  await tap(page, 'Conectar');
  await expect(page.getByRole('dialog')).toContainText('Houve um erro ao tentar conectar');
  await look(page, 'labs-refused');
  await tap(page, 'Corrigir dados do laboratório');
  await expect(field(page, 'Senha')).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText('Onde posso encontrar minha senha?');
  await tap(page, 'Recuperar minha senha');
  await expect(page.getByRole('dialog')).toContainText('Senha enviada!');
  await look(page, 'labs-password-sent');
  await tap(page, 'Ok');
  await tap(page, 'Voltar');
  await expect(page.getByText('Como podemos te ajudar')).toBeVisible();
});

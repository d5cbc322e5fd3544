import type { Locator, Page } from '@playwright/test';
import { expect, look, passGuide, signInAs, test } from './kit';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const heading = (page: Page, name: string | RegExp) =>
  page.getByRole('heading', { name }).filter({ visible: true });
const chip = (around: Page | Locator, name: string) =>
  around.getByRole('checkbox', { name, exact: true }).filter({ visible: true });
const answer = (page: Page, question: string, option: string) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: option, exact: true }).tap();

/** From the home to the entry of the triage. */
async function askForDoctor(page: Page) {
  await button(page, /^Médico/).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Sim' }).tap();
  await page.getByRole('button', { name: 'Agora mesmo' }).tap();
  await page.getByRole('dialog').getByRole('button', { name: 'Testar chamada' }).tap();
  await expect(page.getByText(/^(Boa|Instável)$/)).toBeVisible();
  await button(page, 'Continuar').tap();
  await expect(heading(page, /^Boas-vindas à triagem/)).toBeVisible();
}

test('Ana tells a doctor how she feels, with a pause half-way', async ({ page, world }) => {
  test.slow();
  await world.autoplay('one', false);
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await askForDoctor(page);
  await look(page, 'triage-welcome');
  await button(page, 'Iniciar triagem').tap();
  await expect(page.getByText('Avenida Paulista 1000 / Bela Vista - São Paulo - SP')).toBeVisible();
  await look(page, 'triage-data');

  await button(page, 'Atualizar').tap();
  await page.getByLabel('Telefone').fill('(11) 9876');
  await button(page, 'Atualizar').tap();
  await expect(page.getByText('Telefone inválido')).toBeVisible();
  await look(page, 'triage-data-form');
  await page.getByLabel('Telefone').fill('(11) 98765-4321');
  await button(page, 'Atualizar').tap();
  await expect(page.getByText('(11) 98765-4321')).toBeVisible();
  await expect(page.getByText('Avenida Paulista 1000 / Bela Vista - São Paulo - SP')).toBeVisible();
  await button(page, 'Salvar e continuar').tap();

  await expect(heading(page, 'Como você está se sentindo?')).toBeVisible();
  await look(page, 'triage-feeling');
  await button(page, 'Não me sinto bem').tap();
  await chip(page, 'Tosse').tap();
  await chip(page, 'Febre').tap();
  await button(page, 'Pesquisar outros sintomas').tap();
  const search = page.getByRole('dialog', { name: 'Informar sintoma' });
  await search.getByRole('textbox').fill('pele');
  await chip(search, 'Manchas na pele').tap();
  await look(page, 'triage-symptom-search');
  await search.getByRole('button', { name: 'Informar sintoma' }).tap();
  await expect(search).toHaveCount(0);
  await chip(page.getByRole('group', { name: 'Algum sintoma incomoda mais?' }), 'Febre').tap();
  await answer(page, 'Qual é a intensidade dos sintomas?', 'Moderada');
  await look(page, 'triage-symptoms');
  await button(page, 'Salvar e continuar').tap();
  await expect(heading(page, /^Você tem algum problema de saúde/)).toBeVisible();

  // She closes the app, and comes back.
  await page.goto('/');
  await askForDoctor(page);
  await button(page, 'Iniciar triagem').tap();
  await expect(page.getByText('(11) 98765-4321')).toBeVisible();
  await button(page, 'Salvar e continuar').tap();
  await expect(chip(page, 'Manchas na pele').first()).toBeChecked();
  await button(page, 'Salvar e continuar').tap();

  await look(page, 'triage-health-question');
  await button(page, 'Sim').tap();
  await chip(page, 'Asma').tap();
  // What the keyboard of a small phone leaves.
  const size = page.viewportSize();
  await page.setViewportSize({ width: 360, height: 360 });
  await page.getByLabel('Nome do medicamento').fill('dipi');
  await expect(chip(page, 'Dipirona 1g')).toBeInViewport();
  if (size) await page.setViewportSize(size);
  await look(page, 'triage-medicine-search');
  await chip(page, 'Dipirona 1g').tap();
  await button(page, 'Mais').tap();
  await button(page, 'Mais').tap();
  await button(page, 'Informar').tap();
  await expect(page.getByText('2 / DIPIRONA 1G')).toBeVisible();
  await look(page, 'triage-health');
  await button(page, 'Salvar e continuar').tap();

  await answer(page, 'Você tem alergia a algum medicamento?', 'Não');
  await answer(page, 'Você tem alergia a contraste ou iodo?', 'Não sei');
  await answer(page, 'Você tem alergia a frutos do mar?', 'Não');
  await look(page, 'triage-allergies');
  await button(page, 'Salvar e continuar').tap();

  await page.getByRole('radio', { name: 'Foto' }).tap();
  await page.getByRole('textbox', { name: 'Nome do arquivo' }).fill('Mancha no braço');
  await button(page, 'Selecionar arquivo').tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Importar').tap();
  const photo = { name: 'foto.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await chooser).setFiles(photo);
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();
  await look(page, 'triage-files');
  await button(page, 'Salvar e continuar').tap();

  await expect(heading(page, 'Verifique os dados da triagem')).toBeVisible();
  await look(page, 'triage-review');
  await button(page, 'Editar: Sintomas').tap();
  await chip(page, 'Tosse').first().tap();
  await button(page, 'Salvar e voltar para o resumo').tap();
  await expect(heading(page, 'Verifique os dados da triagem')).toBeVisible();
  await expect(page.getByText('Tosse')).toHaveCount(0);
  await button(page, 'Enviar triagem médica').tap();
  await button(page, 'Confirmar').tap();

  await passGuide(page);
  await button(page, /^Responda nossa pesquisa/).tap();
  await look(page, 'triage-survey');
  await page.getByRole('slider').press('ArrowRight');
  await button(page, 'Enviar pesquisa').tap();
  await expect(heading(page, 'Sala de espera')).toBeVisible();
  await expect(button(page, /^Responda nossa pesquisa/)).toHaveCount(0);

  const created = await world.requestsOf('one', '/triagem/MEDICO');
  expect(created).toHaveLength(1);
});

test('Ana passes the triage by its menu, after a second thought about leaving', async ({ page, world }) => {
  await signInAs(page, world.logins.one);
  await askForDoctor(page);
  await button(page, 'Iniciar triagem').tap();
  await button(page, 'Abrir menu').tap();
  await look(page, 'triage-menu');
  await button(page, 'Sair da triagem').tap();
  const question = page.getByRole('dialog', { name: 'Deseja sair da triagem?' });
  await question.getByRole('button', { name: 'Continuar triagem' }).tap();
  await expect(question).toHaveCount(0);
  await button(page, 'Abrir menu').tap();
  await button(page, 'Pular triagem').tap();
  await expect(heading(page, 'Confirme sua consulta')).toBeVisible();
});

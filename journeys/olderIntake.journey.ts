import type { Page } from '@playwright/test';
import { expect, heading, home, look, passGuide, signIn, tap, test } from './kit';

const symptom = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).filter({ visible: true });

test('Ana enters her symptoms in the older intake, and waits for a doctor', async ({ page, world }) => {
  test.slow();
  await world.autoplay('one', false);
  await page.clock.install();
  // Patients can no longer reach these screens. The component gallery has the only links to them.
  await page.goto('/components/Older screens');
  await page.getByRole('button', { name: 'Open' }).first().tap();
  await signIn(page, world.logins.one);

  await expect(heading(page, 'O que você está sentindo, Ana?')).toBeVisible();
  await expect(symptom(page, 'Tosse')).toBeVisible();
  await look(page, 'intake-symptoms');
  await symptom(page, 'Tosse').tap();
  await page.getByLabel('Buscar').filter({ visible: true }).fill('feb');
  await symptom(page, 'Febre').tap();
  await look(page, 'intake-symptoms-search');
  await tap(page, 'Continuar');
  await expect(heading(page, 'Algum sintoma ou dor incomoda mais, Ana?')).toBeVisible();
  await symptom(page, 'Febre').tap();
  await look(page, 'intake-strong-symptoms');
  await tap(page, 'Continuar');

  await expect(heading(page, 'Você toma algum medicamento, Ana?')).toBeVisible();
  await look(page, 'intake-medicines-none');
  await page.getByLabel('Buscar medicamentos').tap();
  await page.getByLabel('Medicamentos', { exact: true }).fill('dipi');
  await tap(page, 'Dipirona 1g');
  const period = page.getByRole('dialog', { name: 'Há quanto tempo você toma Dipirona 1g?' });
  await period.getByRole('button', { name: 'Mais' }).tap();
  await look(page, 'intake-medicine-period');
  await period.getByRole('button', { name: /Período/ }).tap();
  await look(page, 'intake-medicine-unit');
  await page.getByText('Semana(s)').tap();
  await period.getByRole('button', { name: 'Incluir' }).tap();
  await expect(page.getByText('2 Semana(s)')).toBeVisible();
  await look(page, 'intake-medicines');
  await tap(page, 'Continuar');

  await expect(heading(page, 'Ana, você tem arquivos para enviar ao profissional de saúde?')).toBeVisible();
  await look(page, 'intake-files-none');
  await tap(page, 'Anexar arquivos');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Importar');
  const photo = { name: 'foto.png', mimeType: 'image/png', buffer: await page.screenshot() };
  await (await chooser).setFiles(photo);
  await page.getByLabel('Legenda do arquivo').fill('Mancha no braço');
  await tap(page, 'Anexar arquivos');
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();
  await look(page, 'intake-files');
  await tap(page, 'Continuar');

  await expect(heading(page, 'Permita acessos')).toBeVisible();
  await look(page, 'intake-permissions');
  await tap(page, 'OK');
  await passGuide(page);
  await expect(page.getByText('Mancha no braço')).toBeVisible();

  const [entry, ...others] = await world.requestsOf('one', '/atendimento/novo/imediato');
  expect(entry?.body).toMatchObject({
    tipoProfissional: 'MEDICO',
    sintomas: ['Tosse', 'Febre'],
    sintomasEvidentes: ['Febre'],
    medicamentos: [504],
  });
  expect(others).toEqual([]);
});

test('Fernanda enters her phone number, declines a free consultation and reaches the payment', async ({
  page,
  world,
}) => {
  await page.goto('/components/older-intake');
  await signIn(page, world.logins.incomplete);
  await tap(page, 'Continuar');
  await tap(page, 'Não tomo medicamentos');
  await tap(page, 'Não tenho arquivos');
  const sheet = page.getByRole('dialog', { name: 'Telefone para contato' });
  await sheet.getByLabel('Celular').fill('1198888');
  await sheet.getByRole('button', { name: 'Ok' }).tap();
  await expect(sheet.getByText('Telefone inválido')).toBeVisible();
  await look(page, 'intake-phone');
  await sheet.getByLabel('Celular').fill('11988887777');
  await sheet.getByRole('button', { name: 'Ok' }).tap();
  await tap(page, 'Cancelar consulta');

  await world.scriptAnswer('incomplete', {
    method: 'POST',
    path: '/campanha/verificar',
    times: 1,
    body: { status: 200, object: { consultaGratis: true } },
  });
  await tap(page, 'Não tenho arquivos');
  const offer = page.getByRole('dialog', { name: 'Consulta grátis' });
  await expect(offer).toBeVisible();
  await look(page, 'intake-free');
  await offer.getByRole('button', { name: 'Agora não' }).tap();
  await expect(offer).toHaveCount(0);
  await tap(page, 'Não tenho arquivos');
  await tap(page, 'OK');
  await expect(heading(page, 'Detalhes do pagamento')).toBeVisible();
});

test('Ana adds captions to the files that she has chosen', async ({ page, world }) => {
  await page.goto('/components/older-captions');
  await signIn(page, world.logins.one);
  await expect(heading(page, 'Arquivos em anexo')).toBeVisible();
  await tap(page, 'Anexar arquivos');
  await expect(page.getByText('Campo obrigatório')).toHaveCount(2);
  await look(page, 'older-captions');
  for (const [index, text] of ['Mancha', 'Exame'].entries()) {
    await page.getByLabel('Defina a legenda da foto').nth(index).fill(text);
  }
  await tap(page, 'Anexar arquivos');
  await expect(home(page)).toBeVisible();
});

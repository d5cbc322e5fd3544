import type { Page } from '@playwright/test';
import { textPdf } from '../local-platform/pdf';
import { button, expect, home, joinQueue, look, passGuide, signInAs, tap, test } from './kit';

async function pick(page: Page, name: string, mimeType: string, buffer: Buffer) {
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Importar');
  await page.clock.fastForward(1000);
  await (await chooser).setFiles({ name, mimeType, buffer });
}

async function closePreview(page: Page) {
  // Waits until the preview has its full size.
  await page.clock.fastForward(1000);
  await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).tap();
}

test('Ana sends the professional a photo and an exam while she waits in the queue', async ({
  page,
  world,
}) => {
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  await joinQueue(page, world);
  // The app only subscribes to the queue some seconds after the home screen has opened.
  await page.clock.fastForward(5000);
  await passGuide(page);

  const photo = await page.screenshot();
  await tap(page, 'Compartilhar mais arquivos');
  await pick(page, 'foto.png', 'image/png', photo);
  await tap(page, 'Anexar arquivos');
  await expect(page.getByText('A legenda é obrigatória')).toBeVisible();
  await look(page, 'waiting-file');
  await page.getByRole('textbox', { name: 'Legenda do arquivo' }).fill('Mancha no braço');
  await tap(page, 'Anexar arquivos');
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();

  await world.scriptAnswer('one', { method: 'POST', path: '/upload/anexo/fila/*', times: 1, status: 503 });
  await tap(page, 'Compartilhar mais arquivos');
  await pick(page, 'hemograma.pdf', 'application/pdf', textPdf('Hemograma'));
  await page.getByRole('textbox', { name: 'Legenda do arquivo' }).fill('Hemograma');
  await page.getByRole('checkbox', { name: 'Exame' }).tap();
  await page.getByRole('textbox', { name: 'Data do arquivo' }).fill('12/03/2026');
  await look(page, 'waiting-file-exam');
  await tap(page, 'Anexar arquivos');
  await page.getByRole('dialog').getByRole('button', { name: 'Ok' }).tap();
  await look(page, 'waiting-files-failed');
  await tap(page, 'Enviar novamente');
  await expect(page.getByText('2 arquivos anexados')).toBeVisible();
  await look(page, 'waiting-files');

  await tap(page, /^Mancha no braço/);
  await expect(page.getByRole('dialog')).toContainText('1/1');
  await look(page, 'waiting-files-photo');
  await closePreview(page);
  await tap(page, /^Hemograma/);
  await expect(page.getByRole('dialog')).toContainText('Hemograma');
  await look(page, 'waiting-files-exam');
  await closePreview(page);

  const professional = await page.context().newPage();
  await professional.goto('/professional');
  // The page shows the patients of all journeys that run at the moment.
  const exam = professional
    .getByRole('listitem')
    .filter({ hasText: world.logins.one.login })
    .getByRole('link', { name: 'Hemograma' });
  await expect(exam).toBeVisible();
  await page.bringToFront();
  await tap(page, 'Remover arquivo: Hemograma');
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();
  await expect(exam).toHaveCount(0);
});

test('Ana adds a file while she waits for her appointment', async ({ page, world }) => {
  const { login } = world.logins.one;
  await world.autoplay('one', false);
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  const attendances = await (await page.request.get('/control/attendances')).json();
  const { id } = attendances.find(({ patient }: { patient: string }) => patient.includes(login));
  await page.request.post(`/control/attendances/${id}/start`);
  // The app only subscribes to the queue some seconds after the home screen has opened.
  await page.clock.fastForward(5000);
  await passGuide(page);
  await look(page, 'appointment-waiting');

  await tap(page, 'Anexar arquivos');
  await pick(page, 'receita.pdf', 'application/pdf', textPdf('Receita'));
  await page.getByRole('textbox', { name: 'Legenda do arquivo' }).fill('Receita antiga');
  await tap(page, 'Anexar arquivos');
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();
  await expect(button(page, 'Anexar mais arquivos')).toBeVisible();
  await look(page, 'appointment-waiting-file');
});

test('Ana sends an exam before her appointment, and downloads the prescription of the last one', async ({
  page,
  world,
}) => {
  await page.clock.install();
  await signInAs(page, world.logins.one);
  await page.getByRole('tab', { name: 'Consultas' }).tap();
  await tap(page, /^Sofia Meireles/);
  await page.clock.fastForward(2000);
  await page.getByRole('tab', { name: 'Anexos' }).tap();
  await tap(page, 'Seus anexos');
  await expect(page.getByText('Nenhum arquivo anexado').filter({ visible: true })).toBeVisible();
  await tap(page, 'Anexar arquivos');
  await pick(page, 'hemograma.pdf', 'application/pdf', textPdf('Hemograma'));
  await page.getByRole('textbox', { name: 'Legenda do arquivo' }).fill('Hemograma');
  await tap(page, 'Anexar arquivos');
  await expect(button(page, 'Mostrar: Hemograma.pdf')).toBeVisible();
  await look(page, 'appointment-files');
  await tap(page, 'Remover arquivo: Hemograma.pdf');
  await expect(page.getByText('Nenhum arquivo anexado').filter({ visible: true })).toBeVisible();

  await tap(page, 'Voltar');
  await page.getByRole('tab', { name: 'Realizadas' }).tap();
  const list = page.getByRole('tabpanel').filter({ hasText: 'Consultas realizadas' });
  await list.getByRole('button').nth(1).tap();
  await page.clock.fastForward(2000);
  await page.getByRole('tab', { name: 'Anexos' }).tap();
  await tap(page, 'Anexos do profissional');
  // Waits until the rows no longer move.
  await page.clock.fastForward(1000);
  await tap(page, 'Mostrar: Receita');
  await expect(page.getByRole('dialog')).toContainText('Receita');
  await closePreview(page);
  const saved = page.waitForEvent('download');
  await tap(page, /^Receita/);
  await saved;
  await look(page, 'appointment-files-received');
  await expect
    .poll(() => world.requestsOf('one', 'log-download-anexo'))
    .toMatchObject([{ body: { nomeArquivo: 'Receita' } }]);
});

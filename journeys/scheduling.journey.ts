/*
 * Books appointments from a mailed link up to the summary, and checks both the screens and what
 * the server received. Each test starts with beginBooking and then either searches by specialty or
 * goes on without a preference. Scripted answers make single requests slow, empty or fail, and
 * each is set just before the tap that causes the request. Long lists and small screens matter
 * here, so several checks ask whether an element is in view and not only whether it exists.
 */
import type { Page } from '@playwright/test';
import { button, expect, home, look, tap, test } from './kit';
import type { World } from './kit/world';

/** Opens the booking through a mailed link. */
async function beginBooking(page: Page, world: World) {
  // A plain string and not a template: `{token}` goes to world.link as it stands.
  const path = 'redirecionar/{token}/atendimento-agendado_1_MEDICO_agendamento-sem-preferencia';
  await page.goto(await world.link('one', path));
  await expect(page.getByRole('heading', { name: /^Você tem preferência/ })).toBeVisible();
}

test('Ana finds a cardiologist and a free time', async ({ page, world }) => {
  // Set before the booking opens, so that the question about a first consultation and the guidance
  // text appear further on.
  await world.changeClinic('one', {
    flagVerificaPrimeiroAtendimento: true,
    textoPrimeiroAtendimento: 'Na primeira consulta com um especialista, tenha seus exames à mão.',
    textoPrimeiroAtendimentoComplemento: 'Ela dura cerca de quarenta minutos.',
  });
  await beginBooking(page, world);
  await look(page, 'booking-preference');

  await tap(page, 'Buscar por especialidade');
  await expect(page.getByRole('heading', { name: 'Especialidades disponíveis' })).toBeVisible();
  await look(page, 'booking-specialties');
  await tap(page, /^Cardiologia/);

  // Fits both 'Dr.' and 'Dra.' at the start and the specialty at the end. The locator is evaluated
  // anew at each use, so `last()` follows the list as it grows.
  const professionals = page.getByRole('button', { name: /^Dra?\. .*Cardiologia$/ });
  await expect(professionals.first()).toBeVisible();
  await look(page, 'booking-professionals');
  const pages = async () => (await world.requestsOf('one', '/buscar/por/especialidade')).length;
  // Repeats both steps until they pass. Each round scrolls to the last professional loaded so far,
  // which makes the list ask for its next page, until at least four requests have been made.
  // toPass has no time limit of its own, so a list that stops loading runs into the limit of the
  // test.
  await expect(async () => {
    await professionals.last().scrollIntoViewIfNeeded();
    expect(await pages()).toBeGreaterThanOrEqual(4);
  }).toPass();

  await page.getByPlaceholder('Digite o nome do profissional').fill('sil');
  // Waits for the filtered list. Without this, the tap could hit a professional from before the
  // search.
  await expect(professionals.first()).toHaveText(/sil/i);
  await professionals.first().tap();
  const question = page.getByRole('dialog');
  await expect(question).toContainText('É a sua primeira consulta com');
  await look(page, 'booking-first-time');
  await question.getByRole('button', { name: 'Primeira consulta' }).tap();
  await expect(page.getByText('Ela dura cerca de quarenta minutos.')).toBeVisible();
  await look(page, 'booking-guidance');
  await tap(page, 'Seguir com o agendamento');

  const days = page.getByRole('radiogroup', { name: 'Data' }).getByRole('radio');
  await expect(page.getByRole('heading', { name: 'Horários' })).toBeVisible();
  await look(page, 'booking-times');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await tap(page, /^Mês/);
  // The pattern fits a month with its year, such as 'março de 2026'. nth counts from 0, so this
  // picks the second month.
  await page
    .getByRole('dialog')
    .getByText(/ de \d{4}$/)
    .nth(1)
    .tap();
  await expect(days).toHaveCount(3);
  await tap(page, 'Próximo dia');
  // The step from the first to the second day must move the selection too. The time is chosen only
  // after that.
  await expect(days.nth(1)).toBeChecked();
  await page.getByRole('radio', { name: '14:00' }).tap();
  await look(page, 'booking-time-chosen');
  await tap(page, 'Continuar');
  await expect(page.getByRole('heading', { name: /^Você tem arquivos/ })).toBeVisible();

  await tap(page, 'Voltar');
  // Going back from the files must not lose the chosen time.
  await expect(page.getByRole('radio', { name: '14:00' })).toBeChecked();
});

test('without a preference Ana goes straight to the free times', async ({ page, world }) => {
  // On this height the last time of a day lies below the edge, which the scroll checks rely on.
  await page.setViewportSize({ width: 360, height: 640 });
  // On a slow network, the script of the home screen arrives after the sign-in.
  await page.route('**/HomeStack*.js', async (route) => {
    // Holds the script back until the answer about the accepted terms has arrived and two more
    // seconds have passed. The timer runs in the test and not in the page. The route has to exist
    // before beginBooking loads the app.
    await page.waitForResponse(/termo-aceito/);
    setTimeout(() => route.continue(), 2000);
  });
  await beginBooking(page, world);
  await tap(page, 'Não tenho preferência');
  await expect(page.getByRole('heading', { name: 'Horários' })).toBeVisible();

  // Times below the edge of a small screen scroll into view, also if they load late.
  const lastTime = page.getByRole('radio', { name: '20:00' });
  // Makes sure that the time starts out of view. Otherwise the check after the next tap would pass
  // without any scrolling.
  await expect(lastTime).not.toBeInViewport();
  await world.scriptAnswer('one', { path: '/horarios-disponiveis', delayMs: 1500 });
  // Only Monday to Friday have '-feira' in their Portuguese names, so this takes the second
  // weekday on offer and skips Saturday and Sunday.
  await page
    .getByRole('radio', { name: /-feira, / })
    .nth(1)
    .tap();
  await expect(lastTime).toBeInViewport({ ratio: 1 });

  // The last free time of the next day has just been booked.
  await world.scriptAnswer('one', { path: '/horarios-disponiveis', body: { status: 200, object: {} } });
  await tap(page, 'Próximo dia');
  await expect(page.getByText('Não há horários para o dia selecionado.')).toBeInViewport({ ratio: 1 });
  await look(page, 'booking-empty-day');

  // There are no free times in the third month.
  await tap(page, /^Mês/);
  await page
    .getByRole('dialog')
    .getByText(/ de \d{4}$/)
    .nth(2)
    .tap();
  await expect(page.getByText('Não há horários para o mês selecionado.')).toBeVisible();
  // An empty month hides the whole section of times, not just its entries.
  await expect(page.getByRole('heading', { name: 'Horários' })).toBeHidden();
  await look(page, 'booking-empty-month');
});

test('Ana adds an exam and a photo to a booking, and removes one of them', async ({ page, world }) => {
  await beginBooking(page, world);
  // The connection breaks during the first request for times, so the app has to offer another try,
  // and in full view.
  await world.scriptAnswer('one', { path: '/horarios-disponiveis', drop: true });
  await tap(page, 'Não tenho preferência');
  await expect(button(page, 'Tentar novamente')).toBeInViewport({ ratio: 1 });
  await tap(page, 'Tentar novamente');
  // The page scrolls by itself until all times are visible.
  await expect(page.getByRole('radio', { name: '20:00' })).toBeInViewport({ ratio: 1 });
  await page.getByRole('radio', { name: '14:00' }).tap();
  await tap(page, 'Continuar');
  await expect(page.getByRole('heading', { name: /^Você tem arquivos/ })).toBeVisible();
  await look(page, 'booking-files-kinds');

  // Uploads a file from memory through the chooser of the browser. The wait for the chooser starts
  // before the tap and is awaited after it, because the event could be missed otherwise.
  const attach = async (name: string, mimeType: string, buffer: Buffer) => {
    await tap(page, 'Selecionar arquivo');
    await look(page, 'booking-files-source');
    const chooser = page.waitForEvent('filechooser');
    await tap(page, 'Importar');
    await (await chooser).setFiles({ name, mimeType, buffer });
  };
  await page.getByRole('radio', { name: 'Exame' }).tap();
  await page.getByRole('textbox', { name: 'Nome do arquivo' }).fill('Hemograma de março');
  await page.getByRole('textbox', { name: 'Data do exame' }).fill('12/03/2026');
  await look(page, 'booking-files-exam');
  await attach('hemograma.pdf', 'application/pdf', Buffer.from('%PDF-1.4'));
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();

  // Fails one upload only, so that the later 'Enviar novamente' succeeds with the same file.
  await world.scriptAnswer('one', { method: 'POST', path: '/upload-anexo/*', times: 1, status: 503 });
  await page.getByRole('radio', { name: 'Foto' }).tap();
  await look(page, 'booking-files-photo');
  // Kept to restore the screen after the small one. It is null when the page has no fixed size,
  // hence the condition below.
  const size = page.viewportSize();
  await page.setViewportSize({ width: 360, height: 640 });
  await page.getByRole('textbox', { name: 'Nome do arquivo' }).fill('Mancha no braço');
  // A screenshot serves as a real PNG. The name brings an accent and an ending in capitals along.
  await attach('braço.PNG', 'image/png', await page.screenshot());
  await expect(page.getByRole('dialog')).toContainText('Ocorreu um erro durante o upload');
  await look(page, 'booking-files-failed-alert');
  // Scrolls while the alert still covers the page. The button must be fully in view after the
  // alert closes, so closing it may not move the page.
  await button(page, 'Enviar novamente').scrollIntoViewIfNeeded();
  await page.getByRole('dialog').getByRole('button').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(button(page, 'Enviar novamente')).toBeInViewport({ ratio: 1 });
  if (size) await page.setViewportSize(size);
  await look(page, 'booking-files-failed');
  await tap(page, 'Enviar novamente');
  await expect(page.getByText('2 arquivos anexados')).toBeVisible();
  await look(page, 'booking-files-sent');
  for (const file of ['Mancha no braço', 'Hemograma de março']) {
    // The `^` keeps the button 'Remover arquivo: Hemograma de março' out, which contains the same
    // name further on.
    await button(page, new RegExp(`^${file}`)).tap();
    await expect(page.getByRole('dialog')).toContainText(file);
    await look(page, `booking-files-open-${file.split(' ')[0]}`);
    await page.getByRole('dialog').getByRole('button', { name: 'Fechar' }).tap();
    await expect(page.getByRole('dialog')).toBeHidden();
  }

  await tap(page, 'Remover arquivo: Hemograma de março');
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();
  await tap(page, 'Salvar e continuar');
  await expect(page.getByRole('heading', { name: /^Você tem arquivos/ })).toBeHidden();
});

test('Ana books with an exam and a new phone number, and a double tap does not book twice', async ({
  page,
  world,
}) => {
  await beginBooking(page, world);
  // Read before anything is booked, so that the end can ask for exactly one more appointment.
  const before = await world.upcomingOf('one');
  await tap(page, 'Não tenho preferência');
  await page.getByRole('radio', { name: '14:00' }).tap();
  await tap(page, 'Continuar');

  await page.getByRole('radio', { name: 'Exame' }).tap();
  await page.getByRole('textbox', { name: 'Nome do arquivo' }).fill('Hemograma');
  await page.getByRole('textbox', { name: 'Data do exame' }).fill('12/03/2026');
  await tap(page, 'Selecionar arquivo');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Importar');
  await (await chooser).setFiles({
    name: 'hemograma.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.4'),
  });
  await expect(page.getByText('1 arquivo anexado')).toBeVisible();
  await tap(page, 'Salvar e continuar');

  await expect(page.getByRole('heading', { name: 'Confirme seus dados de contato' })).toBeVisible();
  await look(page, 'booking-contact');
  await tap(page, 'Editar dados');
  const sheet = page.getByRole('dialog');
  // Typed as digits only. The app has to show and send 11977776666 as (11) 97777-6666.
  await sheet.getByRole('textbox', { name: 'Celular' }).fill('11977776666');
  await look(page, 'booking-contact-edit');
  await sheet.getByRole('button', { name: 'Atualizar' }).tap();
  await expect(page.getByText('(11) 97777-6666')).toBeVisible();
  await tap(page, 'Confirmar e continuar');

  await expect(page.getByRole('heading', { name: 'Confirme seu agendamento' })).toBeVisible();
  await look(page, 'booking-confirmation');
  await button(page, 'Confirmar').dblclick();
  await expect(button(page, 'Voltar para o início')).toBeVisible();
  await look(page, 'booking-summary');

  // Back from the summary has to lead home, not to the confirmation, where the booking could be
  // sent again.
  await page.goBack();
  await expect(home(page)).toBeVisible();
  const sent = await world.requestsOf('one', '/atendimento/novo/agendado/sem-profissional/v2');
  // For a list, toMatchObject also compares the length, so a second request from the double tap
  // would fail here.
  expect(sent).toMatchObject([{ body: { contato: { celular: '(11) 97777-6666' } } }]);
  expect(await world.upcomingOf('one')).toHaveLength(before.length + 1);
});

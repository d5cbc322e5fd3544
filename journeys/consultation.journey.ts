import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, home, look, signInAs, tap, test } from './kit';
import { restart } from './kit/storage';
import type { World } from './kit/world';

const control = (page: Page, name: string) => page.getByRole('switch', { name });
const rating = (page: Page) => page.getByRole('button', { name: 'Agora não' });

/** Waits until a video of another person plays. A frozen video gets no new frames. */
const waitForVideo = (page: Page, name = '') =>
  page.waitForFunction((label) => {
    const pictures = [...document.querySelectorAll('video')].filter(
      (video) => !video.muted && (video.closest('[aria-label]')?.ariaLabel ?? '').includes(label),
    );
    const seen = (globalThis as { seen?: WeakMap<HTMLVideoElement, number> }).seen ?? new WeakMap();
    Object.assign(globalThis, { seen });
    return pictures.some((video) => {
      const frames = video.getVideoPlaybackQuality().totalVideoFrames;
      if (!seen.has(video)) seen.set(video, frames);
      return frames > (seen.get(video) ?? 0) + 5;
    });
  }, name);

/** Opens the professional's page and finds this patient in its list. */
async function openProfessional(patient: Page, login: string) {
  const page = await patient.context().newPage();
  await page.goto('/professional');
  const waiting = page.getByRole('listitem').filter({ hasText: login }).filter({ hasText: 'immediate' });
  await expect(waiting).toBeVisible();
  return { page, waiting, talk: () => waiting.getByRole('button', { name: 'Talk' }).click() };
}

async function enterCall(page: Page, world: World, meeting?: 'TORVIX') {
  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  const attendance = await world.call('one', meeting);
  await tap(page, 'Iniciar consulta');
  return attendance;
}

test('Ana and her professional see each other until the professional hangs up', async ({ page, world }) => {
  await enterCall(page, world);
  await look(page, 'call-joining');
  const professional = await openProfessional(page, world.logins.one.login);
  await professional.talk();
  await Promise.all([waitForVideo(page, 'Helena'), waitForVideo(professional.page, 'Ana')]);

  await control(page, 'Microfone').tap();
  await control(page, 'Câmera').tap();
  await expect(control(page, 'Câmera')).not.toBeChecked();
  await look(page, 'call-muted');
  await control(page, 'Câmera').tap();
  await waitForVideo(professional.page, 'Ana');

  await professional.waiting.getByRole('button', { name: 'Hang up' }).click();
  await expect(rating(page)).toBeVisible();
});

test('Ana and her professional exchange files during a call', async ({ page, world }) => {
  // Turns the automatic professional off. Otherwise the pictures of the screen would have to wait for his video.
  await world.autoplay('one', false);
  await enterCall(page, world);
  const professional = await openProfessional(page, world.logins.one.login);
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Anexar arquivo');
  await (await chooser).setFiles({
    name: 'Coração 100% #2.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.4 from the patient'),
  });
  await page.getByRole('textbox', { name: 'Descrição do arquivo' }).fill('Meu exame');
  await look(page, 'call-file');
  await tap(page, 'Enviar');
  await expect(page.getByRole('dialog')).toContainText('Anexado com sucesso');
  await expect(professional.waiting.getByRole('link', { name: 'Meu exame' })).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await professional.waiting.locator('input[type=file]').setInputFiles({
    name: 'Receita.pdf',
    mimeType: 'application/pdf',
    buffer: Buffer.from('%PDF-1.4 from the professional'),
  });
  // Each tap pulls the controls up by one stage. The files are on the last one.
  await tap(page, 'Controles da chamada');
  await tap(page, 'Controles da chamada');
  await expect(page.getByRole('heading', { name: '2 arquivos anexados' })).toBeVisible();
  await look(page, 'call-files');
  const download = page.waitForEvent('download');
  await tap(page, 'Baixar Receita');
  expect(await readFile(await (await download).path(), 'utf8')).toContain('from the professional');
});

test('a guest joins the call through a link, and Ana enlarges the video of the guest', async ({
  page,
  context,
  world,
}) => {
  await context.grantPermissions(['camera', 'microphone', 'clipboard-write', 'clipboard-read']);
  await world.changeClinic('one', { flagPermiteCriacaoUrlConvidado: true });
  await enterCall(page, world);
  await waitForVideo(page, 'Helena');
  // Turns Ana's camera off for the picture, because it would show the browser's test pattern.
  await control(page, 'Câmera').tap();
  await look(page, 'call');
  await control(page, 'Câmera').tap();

  await tap(page, 'Controles da chamada');
  await tap(page, 'Compartilhar link da chamada');
  await page.getByRole('textbox', { name: 'Nome do convidado' }).fill('Rita / irmã');
  await look(page, 'call-guest');
  await tap(page, 'Confirmar');
  const link = await page.getByText(/^http.*guest=/).textContent();
  await tap(page, 'Ok');

  const guest = await context.newPage();
  await guest.goto(link ?? '');
  await Promise.all([waitForVideo(page, 'Rita / irmã'), waitForVideo(guest)]);
  await page.bringToFront();
  await expect(page.getByRole('timer')).toBeInViewport();
  await look(page, 'call-three');
  await tap(page, 'Ampliar Rita / irmã');
  await expect(page.getByRole('group', { name: 'Helena Prado' })).toHaveCount(0);
  await tap(page, 'Mostrar todos');
  await expect(page.getByRole('group', { name: 'Helena Prado' })).toBeVisible();
});

test('after a lost connection Ana returns to the call, or to the rating if the call has ended', async ({
  page,
  context,
  world,
  allowError,
}) => {
  allowError(/ERR_INTERNET_DISCONNECTED|Failed to fetch/);
  const attendance = await enterCall(page, world);
  await waitForVideo(page, 'Helena');
  await control(page, 'Microfone').tap();

  await context.setOffline(true);
  await expect(page.getByRole('status')).toContainText('A conexão caiu.');
  await look(page, 'call-lost');
  await context.setOffline(false);
  await waitForVideo(page, 'Helena');
  await expect(control(page, 'Microfone')).not.toBeChecked();

  // After a restart of the app, the patient can return to the call, too.
  await restart(page);
  await tap(page, 'Voltar para chamada');
  await waitForVideo(page, 'Helena');

  await context.setOffline(true);
  await expect(page.getByRole('status')).toContainText('A conexão caiu.');
  await world.hangUp(attendance);
  await context.setOffline(false);
  await expect(rating(page)).toBeVisible();
});

test('a clinic that uses a web page for its calls shows the call in that page', async ({ page, world }) => {
  const attendance = await enterCall(page, world, 'TORVIX');
  const room = page.frameLocator('iframe').first();
  await expect(room.getByRole('heading', { name: 'Consulta por vídeo' })).toBeVisible();
  const professional = await openProfessional(page, world.logins.one.login);
  await professional.talk();
  await waitForVideo(professional.page, 'Ana');
  await page.bringToFront();
  await look(page, 'call-room');
  await world.hangUp(attendance);
  await expect(rating(page)).toBeVisible();
});

/*
 * Plays the questions that follow a call and checks the rating that reaches the server. Each test
 * lets endCall bring Ana to the first question, whose answer decides the path: four questions
 * after a consultation, three when there was none. giveStars and giveScore answer the steps, and
 * the last score sends the whole rating in one request. Scripted answers are set before the step
 * that asks for them.
 */
import type { Page } from '@playwright/test';
import { button, expect, heading, home, look, signInAs, tap, test } from './kit';
import type { World } from './kit/world';

const ratings = (world: World) => world.requestsOf('one', '/avaliacao-atendimento/salvar');

/**
 * Taps the middle of a star, taking the strip as five equal parts. With a width of 200, four stars
 * give 3.5 * 200 / 5 = 140, the middle of the fourth part from 120 to 160.
 */
async function giveStars(page: Page, title: string, stars: number) {
  const strip = page.getByRole('slider', { name: title });
  // boundingBox gives null for a strip that is not visible. The zeros only keep the arithmetic
  // valid.
  const { width, height } = (await strip.boundingBox()) ?? { width: 0, height: 0 };
  await strip.tap({ position: { x: ((stars - 0.5) * width) / 5, y: height / 2 } });
}

/**
 * Also taps 'Avaliar', so on the last question this sends the rating. The name is exact because
 * '1' would otherwise match '10' too, and the filter skips hidden radios with the same number.
 */
async function giveScore(page: Page, score: number) {
  await page
    .getByRole('radio', { name: String(score), exact: true })
    .filter({ visible: true })
    .tap();
  await tap(page, 'Avaliar');
}

/** Lets Ana enter a call, which the professional ends. */
async function endCall(page: Page, world: World) {
  await signInAs(page, world.logins.one);
  await expect(home(page)).toBeVisible();
  const id = await world.call('one');
  await tap(page, 'Iniciar consulta');
  // The timer shows that Ana is in the call before the professional hangs up.
  await expect(page.getByRole('timer')).toBeVisible();
  await world.hangUp(id);
  await expect(heading(page, /^Você conseguiu/)).toBeVisible();
  return id;
}

test('Ana gives a good rating: a double tap sends it only once, and the app store is offered', async ({
  page,
  world,
}) => {
  const id = await endCall(page, world);
  await look(page, 'rating-start');
  await tap(page, 'Sim');

  await expect(page.getByText('Pergunta 1 de 4')).toBeVisible();
  await look(page, 'rating-professional');
  await giveStars(page, 'Avalie o Helena Prado', 5);
  await page.getByRole('checkbox', { name: 'Empatia' }).tap();
  await look(page, 'rating-professional-liked');
  await tap(page, 'Avaliar');

  await expect(page.getByText('Pergunta 2 de 4')).toBeVisible();
  await look(page, 'rating-score');
  await giveScore(page, 9);
  await giveStars(page, 'Avalie a plataforma', 5);
  await tap(page, 'Avaliar');
  await page.getByRole('radio', { name: '10' }).filter({ visible: true }).tap();
  // giveScore would tap only once, so the last score is given by hand here. The comparison below
  // expects a list with a single request, which a second sending would break.
  await button(page, 'Avaliar').dblclick();

  await expect(heading(page, 'Agradecemos a sua avaliação')).toBeVisible();
  await expect(button(page, 'Avaliar na loja de aplicativo')).toBeVisible();
  await look(page, 'rating-thanks');
  // Starts to wait for the popup before the tap, since the event could otherwise pass unnoticed.
  const [store] = await Promise.all([page.waitForEvent('popup'), tap(page, 'Avaliar na loja de aplicativo')]);
  await expect(store).toHaveURL(/\/android-store\?id=com\.velmora\.patient$/);
  await tap(page, 'Voltar para o início');
  await expect(home(page)).toBeVisible();

  const marks = { avaliacao: 5, comentario: '' };
  expect((await ratings(world)).map(({ body, status }) => [status, body])).toEqual([
    [
      200,
      {
        idAtendimento: id,
        avaliaProfissional: true,
        medico: { ...marks, detalhes: ['EMPATIA'], nps: 9 },
        plataforma: { ...marks, detalhes: [], nps: 10 },
      },
    ],
  ]);
});

test('Ana had no consultation: she gives the reason, and reads that her rating could not be sent', async ({
  page,
  world,
  allowError,
}) => {
  allowError(/status of 503/);
  await endCall(page, world);
  await tap(page, 'Não');
  await expect(heading(page, 'O que aconteceu?')).toBeVisible();
  await look(page, 'rating-reasons');
  await page.getByRole('radio', { name: 'Outro motivo. Qual?' }).tap();
  // This reason needs a comment, so the button stays disabled until the text is filled in.
  await expect(button(page, 'Avaliar')).toBeDisabled();
  await page.getByRole('textbox', { name: 'Deixar comentário (obrigatório)' }).fill('Acabou a luz.');
  await look(page, 'rating-reason-told');
  await tap(page, 'Avaliar');

  await expect(page.getByText('Pergunta 2 de 3')).toBeVisible();
  await giveStars(page, 'Avalie a plataforma', 3);
  await page.getByRole('checkbox', { name: 'Suporte' }).tap();
  await look(page, 'rating-platform');
  await tap(page, 'Avaliar');
  const outage = { method: 'POST', path: '/avaliacao-atendimento/salvar/', status: 503, body: 'unavailable' };
  // Set right before the score that sends the rating. The score 0 also checks that the app does
  // not treat it as a missing answer: the body below must contain nps 0.
  await world.scriptAnswer('one', outage);
  await giveScore(page, 0);

  await expect(page.getByText(/^Ocorreu um erro durante a sua avaliação/)).toBeVisible();
  await look(page, 'rating-failed');
  await expect(page.getByRole('dialog').getByRole('button')).toHaveText(['Ok']);
  await tap(page, 'Ok');
  await expect(home(page)).toBeVisible();
  // A refused request is recorded as well. With `others` empty, the app has not sent the rating
  // again by itself.
  const [rating, ...others] = await ratings(world);
  expect(others).toEqual([]);
  expect(rating?.body).toMatchObject({
    avaliaProfissional: false,
    atendimentoSemChamada: { motivo: 'OUTRO_MOTIVO', comentario: 'Acabou a luz.' },
    plataforma: { avaliacao: 3, detalhes: ['SUPORTE'], nps: 0 },
  });
});

test('the clinic invites Ana to refer a friend, and she continues with the rating', async ({
  page,
  world,
}) => {
  // Without this permission the page could not read the clipboard back below.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const link = 'https://example.com/campanha/clinica-central/7f3a9b';
  const object = { ativo: true, link };
  const { clinicId } = world.logins.one.profiles[0];
  // Has to be in place before the call ends, because the invitation appears right after the first
  // answer.
  await world.scriptAnswer('one', {
    method: 'GET',
    path: `/campanha/clinica/${clinicId}`,
    times: 1,
    body: { status: 200, object },
  });
  await endCall(page, world);
  await tap(page, 'Sim');
  const card = page.getByRole('dialog', { name: 'Indique um amigo' });
  await card.getByText(link).tap();
  await look(page, 'rating-referral');
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(link);
  // The browser's back button closes the card, but not the question below.
  await page.goBack();
  await expect(card).toBeHidden();
  // Works only if the question is still open after the step back.
  await giveStars(page, 'Avalie o Helena Prado', 4);
  await expect(page.getByText('Ótimo')).toBeVisible();
});

import type { Browser } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { type Opening, openPhone, openScreen, openingTime, signIn, tap } from './phone';

const timeForATip = 2000;

export type Screens = Record<string, Opening>;

/** Walks from the sign-in to the waiting room of a doctor, and tells what each screen on the way takes to open. */
export async function walkRoad(browser: Browser, app: string, { isSlow = true } = {}) {
  const world = await World.create(app);
  await world.autoplay('one', false);
  const page = await openPhone(browser, { isSlow });
  const home = await signIn(page, app, world.logins.one);
  const screens: Screens = {};
  const open = async (screen: string, name: string | RegExp, text: string, given = 0) => {
    const opening = await openScreen(page, name, text);
    screens[screen] = { ...opening, wait: opening.wait - given };
  };
  const answer = (question: string, option: string) =>
    page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: option, exact: true }).tap();

  await tap(page, /^Médico/);
  await open('now or later', 'Sim', 'Agora mesmo');
  await tap(page, 'Agora mesmo');
  await open('call test', 'Testar chamada', 'Microfone');
  await open('triage', 'Continuar', 'Iniciar triagem');
  await open('her data', 'Iniciar triagem', 'Salvar e continuar');
  await open('how she feels', 'Salvar e continuar', 'Não me sinto bem');
  await open('symptoms', 'Não me sinto bem', 'Pesquisar outros sintomas');
  await page.getByRole('checkbox', { name: 'Tosse', exact: true }).tap();
  await answer('Qual é a intensidade dos sintomas?', 'Moderada');
  await open('health question', 'Salvar e continuar', 'Não');
  await open('allergies', 'Não', 'Você tem alergia a frutos do mar?');
  await answer('Você tem alergia a algum medicamento?', 'Não');
  await answer('Você tem alergia a contraste ou iodo?', 'Não');
  await answer('Você tem alergia a frutos do mar?', 'Não');
  await open('files', 'Salvar e continuar', 'Foto');
  await open('review', 'Pular', 'Enviar triagem médica');
  await open('summary', 'Enviar triagem médica', 'Confirmar');
  await open('guide', 'Confirmar', 'Guia de consulta');
  await tap(page, 'Continuar');
  // The last tip, for whoever has tested the call.
  await page.waitForTimeout(timeForATip + 1000);
  await open('waiting room', 'Continuar', 'Sala de espera', timeForATip);
  return { page, world, home, screens };
}

/** Opens a plain screen of as many elements for each of these. */
export async function openPlainScreens(
  browser: Browser,
  address: string,
  screens: Screens,
  { isSlow = true } = {},
) {
  const page = await openPhone(browser, { isSlow });
  await openingTime(page, address, 'Next');
  const plain: Screens = {};
  for (const [screen, { elements }] of Object.entries(screens)) {
    await page.evaluate((count) => (location.hash = String(count)), elements);
    plain[screen] = await openScreen(page, 'Next', 'Next screen');
    await tap(page, 'Back');
  }
  await page.context().close();
  return plain;
}

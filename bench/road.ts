import type { Browser } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { enterCall, openPlainCall } from './call';
import type { Part } from './goals';
import { type Opening, openingTime, openPhone, openScreen, signIn, tap } from './phone';
import { Samples } from './samples';

/** How long (ms) the guide before the waiting room shows each tip. */
const tipTime = 2000;

/** The tips for a patient who has tested the call. The first one only appears after a bad connection. */
const firstTips = ['Otimize sua conexão', 'Seja gentil'];
const lastTip = 'Solicitações de atestado';

type Screens = Record<string, Opening>;

/** Walks from the sign-in to the waiting room of a doctor. Each screen on the way opens for the first time. */
async function walkRoad(browser: Browser, app: string, { isSlow = true } = {}) {
  const world = await World.create(app);
  await world.autoplay('one', false);
  const page = await openPhone(browser, { isSlow });
  await signIn(page, app, world.logins.one);
  const screens: Screens = {};
  const open = async (screen: string, name: string | RegExp, text: string, skippedTimer?: number) => {
    screens[screen] = await openScreen(page, name, text, { skippedTimer });
  };
  const answer = (question: string, option: string) =>
    page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: option, exact: true }).tap();

  await tap(page, /^Médico/);
  await open('now or later', 'Sim', 'Agora mesmo');
  await tap(page, 'Agora mesmo');
  await open('call test', 'Testar chamada', 'Microfone');
  await open('triage', 'Continuar', 'Iniciar triagem');
  await open('personal data', 'Iniciar triagem', 'Salvar e continuar');
  await open('well or not', 'Salvar e continuar', 'Não me sinto bem');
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
  // The app shows each tip for a while on purpose. These pauses are skipped.
  for (const tip of firstTips) {
    if ((await page.getByText(tip, { exact: true }).count()) === 0) continue;
    await page.getByRole('heading', { name: tip }).waitFor();
    await page.evaluate((length) => bench.skipTimer(length), tipTime);
    await tap(page, 'Continuar');
  }
  await page.getByRole('heading', { name: lastTip }).waitFor();
  await open('waiting room', 'Continuar', 'Sala de espera', tipTime);
  return { page, world, screens };
}

/**
 * The yardstick: opens the same number of plain screens, one above the other as in the app. Each has as many elements
 * as the app's screen, and also opens for the first time.
 */
async function openPlainScreens(browser: Browser, address: string, screens: Screens, { isSlow = true } = {}) {
  const page = await openPhone(browser, { isSlow });
  await openingTime(page, address, 'Next');
  // In the app, too, the navigator has opened a screen before the first one that counts.
  await tap(page, 'Next');
  const plain: Screens = {};
  let place = 1;
  for (const [screen, { elements }] of Object.entries(screens)) {
    await page.evaluate((count) => (location.hash = String(count)), elements);
    place += 1;
    plain[screen] = await openScreen(page, 'Next', `Plain screen ${place}`, { timeToLook: 300 });
  }
  await page.context().close();
  return plain;
}

const valuesOf = (screens: Screens, what: 'wait' | 'script') =>
  Object.fromEntries(Object.entries(screens).map(([name, opening]) => [name, opening[what]]));

/** Measures the time from each tap on the way to a doctor until the next screen is visible, and then the call. */
export function road(browser: Browser, app: string, yardstick: string): Part {
  const waits = { app: new Samples(), plain: new Samples() };
  const call = new Samples();

  return {
    rounds: 8,
    async round() {
      const { page, world, screens } = await walkRoad(browser, app);
      waits.app.add(valuesOf(screens, 'wait'));
      call.add(await enterCall(browser, app, { page, world }));
      waits.plain.add(valuesOf(await openPlainScreens(browser, yardstick, screens), 'wait'));
      call.add(await openPlainCall(browser, yardstick));
    },
    figures: () => ({
      averageScreen: [waits.app.average(), waits.plain.average()],
      slowestScreen: [waits.app.of(waits.app.slowest()), waits.plain.average()],
      readySheet: [call.of('sheet'), call.of('plainSheet')],
      pictures: [call.of('pictures'), call.of('plainPictures')],
    }),
    notes: () => [
      `The next screens (ms): ${waits.app
        .names()
        .map((name) => `${name} ${Math.round(waits.app.of(name))}`)
        .join(', ')}`,
    ],
  };
}

/**
 * Measures how long the scripts of the same screens run. Uses a fast phone, because a slowed processor makes these
 * times uneven. So a few rounds are enough.
 */
export function scripts(browser: Browser, app: string, yardstick: string): Part {
  const times = { app: new Samples(), plain: new Samples() };

  return {
    rounds: 4,
    async round() {
      const { page, screens } = await walkRoad(browser, app, { isSlow: false });
      await page.context().close();
      times.app.add(valuesOf(screens, 'script'));
      const plain = await openPlainScreens(browser, yardstick, screens, { isSlow: false });
      times.plain.add(valuesOf(plain, 'script'));
    },
    figures: () => ({ scripts: [times.app.average(), times.plain.average()] }),
  };
}

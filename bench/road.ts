import type { Browser } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { enterCall, openPlainCall } from './call';
import { type Opening, openingTime, openPhone, openScreen, signIn, tap } from './phone';
import { Pairs, Samples } from './samples';
import type { Part } from './table';

const timeForATip = 2000;

type Screens = Record<string, Opening>;

/** Walks from the sign-in to the waiting room of a doctor, and tells what each screen on the way takes to open. */
async function walkRoad(browser: Browser, app: string, { isSlow = true } = {}) {
  const world = await World.create(app);
  await world.autoplay('one', false);
  const page = await openPhone(browser, { isSlow });
  await signIn(page, app, world.logins.one);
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
  return { page, world, screens };
}

/** Opens a plain screen of as many elements for each of these. */
async function openPlainScreens(browser: Browser, address: string, screens: Screens, { isSlow = true } = {}) {
  const page = await openPhone(browser, { isSlow });
  await openingTime(page, address, 'Next');
  // The first one pays for the navigator, which the app has used by then.
  await tap(page, 'Next');
  await tap(page, 'Back');
  const plain: Screens = {};
  for (const [screen, { elements }] of Object.entries(screens)) {
    await page.evaluate((count) => (location.hash = String(count)), elements);
    plain[screen] = await openScreen(page, 'Next', 'Next screen');
    await tap(page, 'Back');
  }
  await page.context().close();
  return plain;
}

const each = (screens: Screens, what: 'wait' | 'script') =>
  Object.fromEntries(Object.entries(screens).map(([name, opening]) => [name, opening[what]]));

/**
 * From each tap on the way to a doctor until the next screen is there, beside a plain screen of as many elements;
 * then the call. How long scripts run is measured without slowing, which makes both lengthy and uneven.
 */
export function road(browser: Browser, app: string, yardstick: string): Part {
  const waits = new Pairs();
  const scripts = new Pairs();
  const call = new Samples();

  return {
    async round() {
      const slow = await walkRoad(browser, app);
      waits.app.add(each(slow.screens, 'wait'));
      call.add(await enterCall(browser, app, slow));
      waits.yardstick.add(each(await openPlainScreens(browser, yardstick, slow.screens), 'wait'));
      call.add(await openPlainCall(browser, yardstick));

      const quick = await walkRoad(browser, app, { isSlow: false });
      await quick.page.context().close();
      scripts.app.add(each(quick.screens, 'script'));
      const plain = await openPlainScreens(browser, yardstick, quick.screens, { isSlow: false });
      scripts.yardstick.add(each(plain, 'script'));
    },
    rows() {
      const worst = waits.worst();
      return [
        ['the next screens after a tap, together', waits.app.total(), waits.yardstick.total(), 1.3],
        [`the worst of them (${worst})`, waits.app.of(worst), waits.yardstick.of(worst), 2.6],
        ['their scripts on a quick phone', scripts.app.total(), scripts.yardstick.total(), 1.3],
        ['the ready sheet when the call begins', call.of('sheet'), call.of('plainSheet'), 1.2],
        ['both pictures after "Iniciar consulta"', call.of('pictures'), call.of('plainPictures'), 1.3],
      ];
    },
  };
}

import type { Browser, Page } from '@playwright/test';
import { World } from '../journeys/kit/world';
import type { Part } from './goals';
import { openingTime, openPhone, signIn, tap, tapTime } from './phone';
import { Samples } from './samples';

/** Makes a list in the platform's answers longer: repeats its few entries until there are `length`. */
const lengthen = (page: Page, path: string, length: number, id: string) =>
  page.route(`**${path}**`, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    const entries: object[] = answer.object;
    const object = Array.from({ length }, (_, place) => ({
      ...entries[place % entries.length],
      [id]: place + 1,
    }));
    await route.fulfill({ response, json: { ...answer, object } });
  });

/** Enough to scroll through the shortest list: 200 rows, one in each frame. */
const frameCount = 200;

/**
 * Scrolls the list around `text`. Resolves to the average time (ms) of the slowest tenth of its frames, because new
 * rows are rendered in some frames only. The single slowest frame would differ too much between runs.
 */
async function slowFrame(page: Page, text: string): Promise<number> {
  const scroll = ([list, count]: [string, number]) => bench.scroll(list, count);
  const frames = await page.evaluate(scroll, [text, frameCount] satisfies [string, number]);
  const slowest = frames.sort((a, b) => b - a).slice(0, frameCount / 10);
  return slowest.reduce((sum, time) => sum + time, 0) / slowest.length;
}

async function scrollLists(browser: Browser, app: string) {
  const world = await World.create(app);
  const page = await openPhone(browser);
  await lengthen(page, '/atendimento/listar/realizados', 600, 'idAtendimento');
  await lengthen(page, '/profissional/buscar/por/especialidade', 200, 'id');
  await signIn(page, app, world.logins.one);
  await tap(page, 'Consultas');
  await tapTime(page, 'Realizadas', 'Consultas realizadas');
  const appointments = await slowFrame(page, 'Consultas realizadas');

  await page.goto(
    await world.link('one', 'redirecionar/{token}/atendimento-agendado_1_MEDICO_agendamento-sem-preferencia'),
  );
  await tap(page, 'Buscar por especialidade');
  await tapTime(page, /^Cardiologia/, 'Escolha o profissional que deseja');
  const professionals = await slowFrame(page, 'Escolha o profissional que deseja');
  // A list that the app is requesting again would fail when the page closes.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await page.context().close();
  return { appointments, professionals };
}

async function scrollPlainRows(browser: Browser, address: string, count: 200 | 600) {
  const page = await openPhone(browser);
  await openingTime(page, address, 'Next');
  await tapTime(page, `${count} rows`, 'Row 0');
  const frame = await slowFrame(page, 'Row 0');
  await page.context().close();
  return frame;
}

/** How smoothly the longest lists scroll: all finished appointments, and all professionals of a specialty. */
export function lists(browser: Browser, app: string, yardstick: string): Part {
  const frames = new Samples();
  return {
    rounds: 9,
    async round() {
      frames.add(await scrollLists(browser, app));
      frames.add({
        600: await scrollPlainRows(browser, yardstick, 600),
        200: await scrollPlainRows(browser, yardstick, 200),
      });
    },
    figures: () => ({
      appointments: [frames.of('appointments'), frames.of('600')],
      professionals: [frames.of('professionals'), frames.of('200')],
    }),
  };
}

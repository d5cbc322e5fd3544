import type { Browser, Page } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { openingTime, openPhone, signIn, tap, tapTime } from './phone';
import { Samples } from './samples';
import type { Part } from './table';

/** Makes the list that the platform answers with this long, from the few that it has. */
const lengthen = (page: Page, path: string, length: number, id: string) =>
  page.route(`**${path}**`, async (route) => {
    const response = await route.fetch();
    const answer = await response.json();
    const known: object[] = answer.object;
    const object = Array.from({ length }, (_, place) => ({
      ...known[place % known.length],
      [id]: place + 1,
    }));
    await route.fulfill({ response, json: { ...answer, object } });
  });

const longestFrame = (page: Page, text: string) =>
  page.evaluate((inList) => bench.scrollThrough(inList), text);

async function scrollLists(browser: Browser, app: string) {
  const world = await World.create(app);
  const page = await openPhone(browser);
  await lengthen(page, '/atendimento/listar/realizados', 600, 'idAtendimento');
  await lengthen(page, '/profissional/buscar/por/especialidade', 200, 'id');
  await signIn(page, app, world.logins.one);
  await tap(page, 'Consultas');
  await tapTime(page, 'Realizadas', 'Consultas realizadas');
  const appointments = await longestFrame(page, 'Consultas realizadas');

  await page.goto(
    await world.link('one', 'redirecionar/{token}/atendimento-agendado_1_MEDICO_agendamento-sem-preferencia'),
  );
  await tap(page, 'Buscar por especialidade');
  await tapTime(page, /^Cardiologia/, 'Escolha o profissional que deseja');
  const professionals = await longestFrame(page, 'Escolha o profissional que deseja');
  await page.context().close();
  return { appointments, professionals };
}

async function scrollPlainRows(browser: Browser, address: string, count: 200 | 600) {
  const page = await openPhone(browser);
  await openingTime(page, address, 'Next');
  await tapTime(page, `${count} rows`, 'Row 0');
  const longest = await longestFrame(page, 'Row 0');
  await page.context().close();
  return longest;
}

/** The longest frame while she scrolls through all finished appointments, and through all professionals. */
export function lists(browser: Browser, app: string, yardstick: string): Part {
  const frames = new Samples();
  return {
    async round() {
      frames.add(await scrollLists(browser, app));
      frames.add({
        600: await scrollPlainRows(browser, yardstick, 600),
        200: await scrollPlainRows(browser, yardstick, 200),
      });
    },
    rows: () => [
      ['longest frame in 600 appointments', frames.of('appointments'), frames.of('600'), 1.5],
      ['longest frame in 200 professionals', frames.of('professionals'), frames.of('200'), 1.5],
    ],
  };
}

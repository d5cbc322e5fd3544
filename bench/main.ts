import { type Browser, chromium } from '@playwright/test';
import { callBetweenBarePages, enterCall } from './call';
import { scrollLists, scrollPlainRows } from './lists';
import { holdConsultations } from './memory';
import { openingTime, openPhone, tapTime } from './phone';
import { walkRoad } from './road';
import { median, Samples } from './samples';
import { printTable, type Row } from './table';

const { APP = '', YARDSTICK = '', CHROMIUM } = process.env;
const rounds = 3;
const consultations = 20;

type Measure = 'start' | 'home' | 'screen' | 'sheet' | 'pictures' | 'appointments' | 'professionals';

async function startApp(browser: Browser) {
  const page = await openPhone(browser, { hasWaits: false });
  const time = await openingTime(page, APP, 'password');
  await page.context().close();
  return time;
}

/** Opens the empty app, and a screen or a sheet in it. */
async function openYardsticks(browser: Browser) {
  const page = await openPhone(browser);
  const start = await openingTime(page, YARDSTICK, 'Next');
  const screen = await tapTime(page, 'Next', 'Next screen');
  await page.reload();
  await tapTime(page, 'Sheet', 'Open');
  const sheet = await tapTime(page, 'Open', 'Tudo pronto para sua consulta');
  await page.context().close();
  return { start, screen, sheet };
}

async function main() {
  const browser = await chromium.launch({
    executablePath: CHROMIUM,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  });
  const app = new Samples<Measure>();
  const yardsticks = new Samples<Measure>();
  const screens = new Samples<string>();

  // In turns, so that other work on the machine slows all of them alike.
  for (let round = 1; round <= rounds; round += 1) {
    console.error(`Round ${round} of ${rounds} …`);
    yardsticks.add(await openYardsticks(browser));
    app.add({ start: await startApp(browser) });
    const road = await walkRoad(browser, APP);
    app.add({ home: road.home });
    screens.add(road.screens);
    app.add(await enterCall(browser, APP, road));
    yardsticks.add({ pictures: await callBetweenBarePages(browser, YARDSTICK) });
    app.add(await scrollLists(browser, APP));
    yardsticks.add({
      appointments: await scrollPlainRows(browser, YARDSTICK, 600),
      professionals: await scrollPlainRows(browser, YARDSTICK, 200),
    });
  }
  console.error(`${consultations} consultations …`);
  const memory = await holdConsultations(browser, APP, consultations);
  await browser.close();

  const byTime = screens.all().sort(([, a], [, b]) => b - a);
  const [[slowest, longest] = ['', Number.NaN]] = byTime;
  const plain = yardsticks.of('screen');
  const row = (what: string, name: Measure, yardstick: Measure, goal: number): Row => [
    what,
    app.of(name),
    yardsticks.of(yardstick),
    goal,
  ];
  printTable([
    row('the sign-in screen', 'start', 'start', 1.3),
    row('the home after "Acessar conta"', 'home', 'start', 1.3),
    ['the next screen after a tap: median', median(byTime.map(([, time]) => time)), plain, 1.5],
    [`the next screen after a tap: worst (${slowest})`, longest, plain, 3],
    row('the ready sheet when the call begins', 'sheet', 'sheet', 1.2),
    row('both pictures after "Iniciar consulta"', 'pictures', 'pictures', 1.3),
    row('longest frame in 600 appointments', 'appointments', 'appointments', 1.5),
    row('longest frame in 200 professionals', 'professionals', 'professionals', 1.5),
    [
      `memory after ${consultations} consultations`,
      memory.at(-1) ?? Number.NaN,
      memory[1] ?? Number.NaN,
      1.1,
    ],
  ]);
}

main();

/*
 * Walks from the sign-in to the waiting room once per round, and shows where the time of each
 * screen goes. `open` reads the browser's counters before and after a tap, and files the
 * differences in `all` by screen and by kind. The summary is printed only after the last round,
 * with the rounds side by side.
 */
import { chromium, type Page } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { openPhone, signIn, tap } from './phone';

/**
 * SLOW and FREE are switches: any text turns them on, even `0`.
 */
const { APP = '', CHROMIUM, SLOW = '', FREE = '', ROUNDS = '3', PAUSE = '1500' } = process.env;

async function main() {
  const browser = await chromium.launch({
    executablePath: CHROMIUM,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream', ...(FREE ? ['--disable-frame-rate-limit', '--disable-gpu-vsync'] : [])],
  });
  const profiles: unknown[] = [];
  const all: Record<string, Record<string, number[]>> = {};
  for (let r = 0; r < Number(ROUNDS); r += 1) {
    const world = await World.create(APP);
    await world.autoplay('one', false);
    const page = await openPhone(browser, { isSlow: Boolean(SLOW) });
    await signIn(page, APP, world.logins.one);
    const session = await page.context().newCDPSession(page);
    // With `threadTicks`, the durations count the time in which the thread really ran, not the
    // time it waited.
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    const metrics = async () => Object.fromEntries((await session.send('Performance.getMetrics')).metrics.map((m) => [m.name, m.value]));
    // `given` is the time (ms) that the app waits on purpose after the tap. It is taken off the
    // wait: 2350 ms with 2000 given leaves 350.
    const open = async (screen: string, name: string | RegExp, text: string, given = 0) => {
      // Lets the screen before finish its background work, which would otherwise count for this
      // one.
      await page.waitForTimeout(Number(PAUSE));
      const before = await metrics();
      // The interval is in microseconds, so this takes a sample every 0.1 ms. It has to be set
      // before the profiler starts.
      if (process.env.PROFILE) { await session.send('Profiler.enable'); await session.send('Profiler.setSamplingInterval', { interval: 100 }); await session.send('Profiler.start'); }
      // Has to come before the tap, or a quick screen could appear unnoticed.
      await page.evaluate((wanted) => bench.watch(wanted), text);
      await tap(page, name);
      if (process.env.SAY) console.log(screen);
      // Gives up after 8 seconds with null, because `bench.seen` may never resolve if the text
      // doesn't appear.
      const seen = await Promise.race([page.evaluate(() => bench.seen), new Promise<null>((r) => setTimeout(r, 8000, null))]);
      // A lost screen ends the whole run, as the later steps build on it. The summary of earlier
      // rounds isn't printed then.
      if (!seen) { console.log('LOST', screen, await page.evaluate(() => document.body.innerText)); await page.screenshot({ path: '/tmp/lost.png' }); process.exit(1); }
      const { tapped, at, platform } = seen;
      const after = await metrics();
      if (process.env.PROFILE) profiles.push([screen, (await session.send('Profiler.stop')).profile]);
      // The browser reports durations in seconds: from 1.20 to 1.35 makes 150 ms.
      const d = (k: string) => ((after[k] ?? 0) - (before[k] ?? 0)) * 1000;
      // The platform's time stays inside `wait` and also has its own column, whereas `openScreen`
      // subtracts it. `nodes` is a number of nodes, not a time, and is negative if more were freed
      // than added.
      const row = { wait: at - tapped - given, platform, script: d('ScriptDuration'), layout: d('LayoutDuration'), style: d('RecalcStyleDuration'), task: d('TaskDuration'), nodes: (after.Nodes??0) - (before.Nodes??0) };
      for (const [k, v] of Object.entries(row)) (((all[screen] ??= {})[k]) ??= []).push(Math.round(v));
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
    // Longer than the 2000 ms for which the app holds back the next tip. `walkRoad` skips that
    // timer, here it runs.
    await page.waitForTimeout(3000);
    await open('waiting room', 'Continuar', 'Sala de espera', 2000);
    await page.context().close();
  }
  await browser.close();
  // PROFILE is both the switch and the path of the file.
  if (process.env.PROFILE) require('node:fs').writeFileSync(process.env.PROFILE, JSON.stringify(profiles));
  for (const [screen, row] of Object.entries(all)) console.log(screen.padEnd(16), Object.entries(row).map(([k, v]) => `${k} ${v.join('/')}`).join('  '));
}
main();

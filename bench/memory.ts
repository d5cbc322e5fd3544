import type { Browser, Page } from '@playwright/test';
import { World } from '../journeys/kit/world';
import { openPhone, signIn, tap } from './phone';
import type { Part } from './table';

const consultations = 20;

/**
 * What the page holds once nothing is left that it could let go of. Compiled code doesn't count: the browser makes more
 * of it the longer a script runs.
 */
async function heldData(page: Page): Promise<number> {
  const session = await page.context().newCDPSession(page);
  const parts: string[] = [];
  session.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => parts.push(chunk));
  await session.send('HeapProfiler.collectGarbage');
  await session.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  await session.detach();
  const { snapshot, nodes }: HeapSnapshot = JSON.parse(parts.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size, code] = [fields.indexOf('type'), fields.indexOf('self_size'), types[0].indexOf('code')];
  let sum = 0;
  for (let node = 0; node < nodes.length; node += fields.length)
    if (nodes[node + type] !== code) sum += nodes[node + size] ?? 0;
  return sum;
}

type HeapSnapshot = {
  snapshot: { meta: { node_fields: string[]; node_types: [string[], ...unknown[]] } };
  /** All fields of all nodes, one after the other. */
  nodes: number[];
};

/** What the app holds after the second of many consultations in a row, and after the last. */
async function holdConsultations(browser: Browser, app: string): Promise<number[]> {
  const world = await World.create(app);
  const page = await openPhone(browser, { isSlow: false, hasWaits: false });
  await signIn(page, app, world.logins.one);
  const memory: number[] = [];
  const next = page.getByRole('button', { name: /^(Continuar|Iniciar consulta)$/ });
  // The app listens to the queue once the home has had time to load.
  await page.waitForTimeout(6000);
  for (let count = 1; count <= consultations; count += 1) {
    // The home makes the phone known anew; a call in that moment would ring as in a closed app.
    await page.waitForTimeout(500);
    const attendance = await world.call('one');
    await page.evaluate(() => bench.watchPictures(2));
    // Through the guide and its tips.
    let tapped: string | null = '';
    while (tapped !== 'Iniciar consulta') tapped = await next.evaluate(press);
    await page.evaluate(() => bench.seen);
    await world.hangUp(attendance);
    await tap(page, 'Agora não');
    await page.getByRole('button', { name: 'Meu Perfil' }).waitFor();
    if (count === 2 || count === consultations) memory.push(await heldData(page));
  }
  await page.context().close();
  return memory;
}

/** In one step, for the button may be another one a moment later. */
function press(button: HTMLElement | SVGElement) {
  button.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  return button.textContent;
}

/** What the app holds after many consultations, beside what it held after the second. */
export function memory(browser: Browser, app: string): Part {
  let held: number[] = [];
  return {
    rounds: 1,
    async round() {
      held = await holdConsultations(browser, app);
    },
    rows: () => [
      [`memory after ${consultations} consultations`, held.at(-1) ?? Number.NaN, held[0] ?? Number.NaN, 1.1],
    ],
  };
}

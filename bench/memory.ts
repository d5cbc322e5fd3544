import type { Browser, Page } from '@playwright/test';
import { World } from '../journeys/kit/world';
import type { Part } from './goals';
import { openPhone, signIn, tap } from './phone';
import { typical } from './samples';

// The numbers of the consultations after which the memory is measured. The first one would be an unfair comparison,
// because it loads scripts that all others share.
const early = [2, 3, 4];
const late = [18, 19, 20];

/**
 * How much memory (bytes) the page uses after its garbage was collected. Compiled code doesn't count, because the
 * browser makes more of it the longer a script runs.
 */
async function usedMemory(page: Page): Promise<number> {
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

/** Has many consultations in a row, and measures after the early and the late ones. */
async function haveConsultations(browser: Browser, app: string) {
  const world = await World.create(app);
  const page = await openPhone(browser, { isSlow: false, hasWaits: false });
  await signIn(page, app, world.logins.one);
  const used: number[] = [];
  const next = page.getByRole('button', { name: /^(Continuar|Iniciar consulta)$/ });
  // The app only subscribes to the queue some seconds after the home has opened.
  await page.waitForTimeout(6000);
  for (let count = 1; count <= Math.max(...late); count += 1) {
    // The home screen registers the phone again. A call at that moment would ring as if the app were closed.
    await page.waitForTimeout(500);
    const attendance = await world.call('one');
    await page.evaluate(() => bench.watchPictures(2));
    // Passes the guide with its tips.
    let tapped: string | null = '';
    while (tapped !== 'Iniciar consulta') tapped = await next.evaluate(press);
    await page.evaluate(() => bench.seen);
    await world.hangUp(attendance);
    await tap(page, 'Agora não');
    await page.getByRole('button', { name: 'Meu Perfil' }).waitFor();
    if (early.includes(count) || late.includes(count)) used.push(await usedMemory(page));
  }
  await page.context().close();
  return { early: typical(used.slice(0, early.length)), late: typical(used.slice(early.length)) };
}

/** Taps the button and reads its name in one step, because the button may change in between. */
function press(button: HTMLElement | SVGElement) {
  button.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  return button.textContent;
}

/** Measures whether each consultation leaves something in memory. */
export function memory(browser: Browser, app: string): Part {
  let used = { early: Number.NaN, late: Number.NaN };
  return {
    // One round is enough, because the memory of a page doesn't depend on the speed of the machine.
    rounds: 1,
    async round() {
      used = await haveConsultations(browser, app);
    },
    figures: () => ({ memory: [used.late, used.early] }),
  };
}

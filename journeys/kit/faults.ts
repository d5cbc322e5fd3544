import type { BrowserContext, Page } from '@playwright/test';
import type { ScriptedAnswer, SignInName } from '../../local-platform/world';
import type { World } from './world';

/** One request of a journey and how it fails; "none" only lists what the journey asks for. */
export type Fault = 'none' | { name: SignInName; answer: Partial<ScriptedAnswer> };

type Note = { type: string; description: string };

export async function prepareFault(world: World, fault: Fault) {
  if (fault !== 'none') await world.answer(fault.name, fault.answer);
}

export async function reportFault(world: World, fault: Fault, context: BrowserContext): Promise<Note[]> {
  if (fault === 'none') return listRequests(world);
  const page = context.pages().at(-1);
  return page ? [{ type: 'screen', description: JSON.stringify(await waysOn(page)) }] : [];
}

/** Each request with its place among those to the same address. */
async function listRequests(world: World): Promise<Note[]> {
  const notes: Note[] = [];
  for (const name of Object.keys(world.logins) as SignInName[]) {
    const counts = new Map<string, number>();
    for (const { method, path, headers } of await world.requestsOf(name)) {
      // Ids, tokens and codes are others in each run.
      const address = path.replace(/\/$/, '').replace(/\/(?=[^/]*\d\d|[A-Z]*\d)[^/]+/g, '/*');
      const skip = counts.get(method + address) ?? 0;
      counts.set(method + address, skip + 1);
      // The journey asks for some things itself, to see what has become of them.
      if (headers['user-agent'] === 'node') continue;
      notes.push({ type: 'request', description: JSON.stringify({ name, method, path: address, skip }) });
    }
  }
  return notes;
}

/** The app gives up a request after half a minute, so whatever is still busy then stays so. */
const longestWait = 32_000;

/** What a patient sees where the journey has ended, and what she can tap there. */
export type WaysOn = { isBusy: boolean; controls: string[]; text: string };

async function waysOn(page: Page): Promise<WaysOn> {
  // A progress line that tells how far she is does not keep her waiting.
  const isBusy = () =>
    page.locator('[role=progressbar]:not([aria-valuenow]):visible, [aria-busy=true]:visible').count();
  const end = Date.now() + longestWait;
  while ((await isBusy()) && Date.now() < end) await page.waitForTimeout(500);
  // A screen or a message that has just come takes no taps yet.
  await page.waitForTimeout(1000);
  const controls = await page.evaluate(() => {
    const selector = 'button, a[href], input, [role=button], [role=link], [role=tab], [role=checkbox]';
    return [...document.querySelectorAll<HTMLElement>(selector)].flatMap((control) => {
      const { x, y, width, height } = control.getBoundingClientRect();
      const top = document.elementFromPoint(x + width / 2, y + height / 2);
      const isDisabled = control.matches(':disabled, [aria-disabled=true], [aria-busy=true]');
      if (isDisabled || !top || !control.contains(top)) return [];
      return [control.getAttribute('aria-label') || control.textContent || control.tagName];
    });
  });
  // A message stands above everything else.
  const text = await page.locator('[role=dialog]:visible, body').last().innerText();
  return { isBusy: (await isBusy()) > 0, controls, text: text.replace(/\s+/g, ' ').slice(0, 200) };
}

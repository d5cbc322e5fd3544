import type { BrowserContext, Page } from '@playwright/test';
import type { ScriptedAnswer, SignInName } from '../../local-platform/world';
import type { World } from './world';

/** A request of a journey and the way in which it fails. "none" only lists the requests of the journey. */
export type Fault = 'none' | { name: SignInName; answer: Partial<ScriptedAnswer> };

type Note = { type: string; description: string };

export async function prepareFault(world: World, fault: Fault) {
  if (fault !== 'none') await world.scriptAnswer(fault.name, fault.answer);
}

export async function reportFault(world: World, fault: Fault, context: BrowserContext): Promise<Note[]> {
  if (fault === 'none') return listRequests(world);
  const page = context.pages().at(-1);
  return page ? [{ type: 'screen', description: JSON.stringify(await describeScreen(page)) }] : [];
}

/** Lists each request. `skip` is the number of earlier requests to the same address. */
async function listRequests(world: World): Promise<Note[]> {
  const notes: Note[] = [];
  for (const name of Object.keys(world.logins) as SignInName[]) {
    const counts = new Map<string, number>();
    for (const { method, path, headers } of await world.requestsOf(name)) {
      // Ids, tokens and codes differ in each run.
      const address = path.replace(/\/$/, '').replace(/\/(?=[^/]*\d\d|[A-Z]*\d)[^/]+/g, '/*');
      const skip = counts.get(method + address) ?? 0;
      counts.set(method + address, skip + 1);
      // Requests of the journey itself, which checks some results on the platform.
      if (headers['user-agent'] === 'node') continue;
      notes.push({ type: 'request', description: JSON.stringify({ name, method, path: address, skip }) });
    }
  }
  return notes;
}

/** The app cancels a request after half a minute. A screen that is still busy after that stays busy. */
const longestWait = 32_000;

/** What the patient sees at the end of the journey, and what they can tap there. */
export type ScreenAtEnd = { isBusy: boolean; controls: string[]; text: string };

async function describeScreen(page: Page): Promise<ScreenAtEnd> {
  // A progress bar with a value shows how far a form is filled in. Only one without a value means that the
  // patient has to wait.
  const isBusy = () =>
    page.locator('[role=progressbar]:not([aria-valuenow]):visible, [aria-busy=true]:visible').count();
  const end = Date.now() + longestWait;
  while ((await isBusy()) && Date.now() < end) await page.waitForTimeout(500);
  // A new screen or message ignores taps at first.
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
  // Reads the message on top if there is one, otherwise the whole page.
  const text = await page.locator('[role=dialog]:visible, body').last().innerText();
  return { isBusy: (await isBusy()) > 0, controls, text: text.replace(/\s+/g, ' ').slice(0, 200) };
}

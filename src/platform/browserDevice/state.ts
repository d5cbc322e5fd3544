/** A notice as the system would show it. It replaces an earlier notice with the same id. */
type SystemNotice = { id?: string; title: string; body: string; onPress(): void };

type Shown = SystemNotice & { id: string };
type State = { steps: readonly string[]; notices: readonly Shown[] };

/** How many steps are kept. The oldest ones are removed. */
const maxSteps = 100;

let state: State = { steps: [], notices: [] };
let count = 0;
const listeners = new Set<() => void>();

function change(next: Partial<State>) {
  state = { ...state, ...next };
  for (const listener of listeners) listener();
}

export const readState = () => state;

export function watchState(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Records what a phone would have done. */
export function recordStep(step: string) {
  change({ steps: [...state.steps, step].slice(-maxSteps) });
}

export function showNotice({ id = `unnamed-${++count}`, ...notice }: SystemNotice) {
  recordStep(`notice "${notice.title}" "${notice.body}"`);
  change({ notices: [...state.notices.filter((other) => other.id !== id), { ...notice, id }] });
}

/** Removes the notice with this id, or all notices. */
export function removeNotice(id?: string) {
  change({ notices: id === undefined ? [] : state.notices.filter((notice) => notice.id !== id) });
}

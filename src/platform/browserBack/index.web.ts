import type { BrowserBack } from './types';

/** How often she can go back without a tap in between: as far as from the end of a booking to the home. */
const stepsKept = 10;

const stepOf = (state: unknown) => (state as { step?: number } | null)?.step;

/** Browsers skip what a page has added to its history without a tap, so the steps are laid out at each one. */
function layOutSteps() {
  let step = stepOf(history.state);
  if (step === undefined) history.replaceState({ step: 0 }, '');
  for (step ??= 0; step < stepsKept; step += 1) history.pushState({ step: step + 1 }, '');
}

export const { watchBrowserBack }: BrowserBack = {
  watchBrowserBack(goBack) {
    function hear({ state }: PopStateEvent) {
      const step = stepOf(state);
      if (step === undefined) return;
      // The key that closes whatever the system's back button would close.
      if (document.querySelector('[role=dialog]')) {
        document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
      } else if (!goBack()) history.go(-step - 1);
    }
    addEventListener('click', layOutSteps, true);
    addEventListener('popstate', hear);
    return () => {
      removeEventListener('click', layOutSteps, true);
      removeEventListener('popstate', hear);
    };
  },
};

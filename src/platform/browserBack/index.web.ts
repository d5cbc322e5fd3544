import { counted } from 'kairu-app-components/shared';
import type { BrowserBack } from './types';

/**
 * How often the patient can go back without a tap in between. Enough from the end of a booking to the home screen.
 */
const maxSteps = 10;

const stepOf = (state: unknown) => (state as { step?: number } | null)?.step;

/** Browsers skip history entries that a page has added without a tap. So each tap adds the missing ones. */
function addMissingSteps() {
  let step = stepOf(history.state);
  if (step === undefined) history.replaceState({ step: 0 }, '');
  for (step ??= 0; step < maxSteps; step += 1) history.pushState({ step: step + 1 }, '');
}

export const { watchBrowserBack }: BrowserBack = {
  watchBrowserBack(goBack) {
    const onPopState = counted(({ state }: PopStateEvent) => {
      const step = stepOf(state);
      if (step === undefined) return;
      // Escape closes the same dialogs as the system's back button.
      if (document.querySelector('[role=dialog]')) {
        document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
      } else if (!goBack()) history.go(-step - 1);
    });
    addEventListener('click', addMissingSteps, true);
    addEventListener('popstate', onPopState);
    return () => {
      removeEventListener('click', addMissingSteps, true);
      removeEventListener('popstate', onPopState);
    };
  },
};

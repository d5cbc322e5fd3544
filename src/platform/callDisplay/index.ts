import type { CallDisplay } from './types';

/** Elsewhere the app rings on a screen of its own. */
export const callDisplay: CallDisplay = {
  isBusy: async () => false,
  showIncomingCall: async () => {},
  update: () => {},
  endAllCalls: () => {},
  watchCalls: async () => {},
};

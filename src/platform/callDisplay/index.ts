import type { CallDisplay } from './types';

/** On other systems, the app shows incoming calls on its own screen. */
export const callDisplay: CallDisplay = {
  isBusy: async () => false,
  showIncomingCall: async () => {},
  update: () => {},
  endAllCalls: () => {},
  watchCalls: async () => {},
};

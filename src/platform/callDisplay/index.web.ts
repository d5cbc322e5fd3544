import { noteStep } from '../browserDevice/state';
import type { CallDisplay } from './types';

export const callDisplay: CallDisplay = {
  isBusy: async () => false,
  showIncomingCall: async (callerName) => noteStep(`call display shows "${callerName}"`),
  update: (_id, text) => noteStep(`call display says "${text}"`),
  endAllCalls: () => noteStep('call display ends all calls'),
  watchCalls: async () => {},
};

import { recordStep } from '../browserDevice/state';
import type { CallDisplay } from './types';

export const callDisplay: CallDisplay = {
  isBusy: async () => false,
  showIncomingCall: async (callerName) => recordStep(`call display shows "${callerName}"`),
  update: (_id, text) => recordStep(`call display says "${text}"`),
  endAllCalls: () => recordStep('call display ends all calls'),
  watchCalls: async () => {},
};

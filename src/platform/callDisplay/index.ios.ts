import { ThemeAssets } from '@/core/brand';
import type { CallDisplay } from './types';

async function load() {
  const { default: system } = await import('react-native-callkeep');
  const settings = { ios: { appName: ThemeAssets.appName, supportsVideo: true } };
  await system.setup(settings as Parameters<typeof system.setup>[0]);
  return system;
}

let system: Awaited<ReturnType<typeof load>> | undefined;

/** Returns the call display after its `setup`. Before that, the system reports no calls, not even an ongoing one. */
const open = async () => {
  system ??= await load();
  return system;
};

export const callDisplay: CallDisplay = {
  // The system returns a number.
  isBusy: async () => Number(await (await open()).checkIfBusy()) === 1,

  async showIncomingCall(callerName) {
    const display = await open();
    const { randomUUID } = await import('expo-crypto');
    // The library treats an empty handle type as "generic".
    display.displayIncomingCall(randomUUID(), callerName, callerName, '' as 'generic', true);
  },

  update: (id, text) => system?.updateDisplay(id, text, 'number'),

  // Without `setup`, this run has shown no call. The calls of earlier runs ended with those runs.
  endAllCalls: () => system?.endAllCalls(),

  async watchCalls(on) {
    const display = await open();
    display.addEventListener('didDisplayIncomingCall', ({ callUUID }) => on.shown(callUUID));
    display.addEventListener('answerCall', ({ callUUID }) => on.answered(callUUID));
  },
};

import type { CallDisplay } from './types';

const load = async () => (await import('react-native-callkeep')).default;

type System = Awaited<ReturnType<typeof load>>;
let system: System | undefined;
let isSetUp = false;

const open = async () => {
  system ??= await load();
  return system;
};

export const callDisplay: CallDisplay = {
  // The system answers with a number.
  isBusy: async () => Number(await (await open()).checkIfBusy()) === 1,

  async showIncomingCall({ appName, callerName }) {
    const display = await open();
    const { randomUUID } = await import('expo-crypto');
    if (!isSetUp) {
      await display.setup({ ios: { appName, supportsVideo: true } } as Parameters<System['setup']>[0]);
      isSetUp = true;
    }
    display.displayIncomingCall(randomUUID(), callerName, callerName, '' as 'generic', true);
  },

  update: (id, text) => system?.updateDisplay(id, text, 'number'),

  // Without a set-up this run has shown no call, and the calls of an earlier run ended with it.
  endAllCalls() {
    if (isSetUp) system?.endAllCalls();
  },

  async watchCalls(on) {
    const display = await open();
    display.addEventListener('didDisplayIncomingCall', ({ callUUID }) => on.shown(callUUID));
    display.addEventListener('answerCall', ({ callUUID }) => on.answered(callUUID));
  },
};

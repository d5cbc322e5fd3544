import type { DeviceStatus } from './deviceStatuses';
import type { ConnectionStatus } from './useConnectionTest';

export type TestResult = { connection: ConnectionStatus; camera: DeviceStatus; microphone: DeviceStatus };

/** What a test for an appointment has shown, and whether the patient needs more than her appointments. */
export function resultOf({ connection, camera, microphone }: TestResult) {
  const isBlocked = camera === 'blocked' || microphone === 'blocked';
  const isGood = connection === 'good';
  return {
    sentence: isBlocked ? 'deviceHasProblems' : isGood ? 'connectionOk' : 'connectionInstable',
    needsHelp: isBlocked || connection === 'instable',
  } as const;
}

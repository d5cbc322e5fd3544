import type { DeviceStatus } from './deviceStatuses';
import type { ConnectionStatus } from './useConnectionTest';

export type TestResult = { connection: ConnectionStatus; camera: DeviceStatus; microphone: DeviceStatus };

/** The result of the call test for an appointment. `needsHelp`: whether to offer support and another date. */
export function callTestResultOf({ connection, camera, microphone }: TestResult) {
  const isBlocked = camera === 'blocked' || microphone === 'blocked';
  const isGood = connection === 'good';
  return {
    sentence: isBlocked ? 'deviceHasProblems' : isGood ? 'connectionOk' : 'connectionInstable',
    needsHelp: isBlocked || connection === 'instable',
  } as const;
}

import { resultOf } from './scheduledResult';

it.each([
  ['all is well', 'good', 'active', 'connectionOk', false],
  ['the camera is off', 'good', 'disabled', 'connectionOk', false],
  ['the camera is blocked', 'good', 'blocked', 'deviceHasProblems', true],
  ['the signal is weak', 'instable', 'active', 'connectionInstable', true],
  ['there is no signal', 'noConnection', 'active', 'connectionInstable', false],
  ['neither camera nor signal', 'noConnection', 'blocked', 'deviceHasProblems', true],
] as const)('%s', (_, connection, camera, sentence, needsHelp) => {
  expect(resultOf({ connection, camera, microphone: 'active' })).toEqual({ sentence, needsHelp });
});

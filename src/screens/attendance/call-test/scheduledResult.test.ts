import { callTestResultOf } from './scheduledResult';

it.each([
  ['everything works', 'good', 'active', 'connectionOk', false],
  ['the camera is off', 'good', 'disabled', 'connectionOk', false],
  ['the camera is blocked', 'good', 'blocked', 'deviceHasProblems', true],
  ['the signal is weak', 'instable', 'active', 'connectionInstable', true],
  ['there is no signal', 'noConnection', 'active', 'connectionInstable', false],
  ['the camera is blocked and there is no signal', 'noConnection', 'blocked', 'deviceHasProblems', true],
] as const)(
  'chooses the message, and whether to offer help, when %s',
  (_, connection, camera, sentence, needsHelp) => {
    expect(callTestResultOf({ connection, camera, microphone: 'active' })).toEqual({ sentence, needsHelp });
  },
);

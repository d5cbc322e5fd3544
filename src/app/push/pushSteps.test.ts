import type { PushMessage } from '@/platform/push/types';
import { type Situation, stepsFor } from './pushSteps';

const call = { status: 'CHAMADA_ATIVA', nomeProfissional: 'Dra. Lia' };
const ended = { chamadaEncerrada: 'true' };
const missed = { title: 'Chamada não atendida', body: 'Dra. Lia tentou falar com você.' };

const inBackground = { appState: 'background' } as const;
const inFront = { appState: 'active' } as const;

type Case = [sentence: string, situation: Situation, message: PushMessage, steps: unknown[]];

const rings = { kind: 'ringOnScreen', data: call };
const ringsNatively = { kind: 'ringNatively', professional: 'Dra. Lia' };
const drops = { kind: 'dropWaitingCall' };
const leaves = { kind: 'leaveCallScreen' };
const endsNative = { kind: 'endNativeCalls' };

it.each<Case>([
  [
    'on Android, rings on a screen of the app',
    { platform: 'android', ...inBackground },
    { data: call },
    [rings],
  ],
  ['in the browser, rings as on Android', { platform: 'web', ...inBackground }, { data: call }, [rings]],
  [
    'on iOS, rings on the call screen of the system',
    { platform: 'ios', ...inBackground },
    { data: call },
    [ringsNatively],
  ],
  [
    'does not ring for other messages',
    { platform: 'android', ...inBackground },
    { data: { status: 'OUTRA' } },
    [],
  ],
  ['does nothing for a message without data', { platform: 'android', ...inBackground }, {}, []],

  [
    'does not ring for another call while the patient is in a call',
    { platform: 'ios', ...inBackground, attendanceInCall: '9' },
    { data: { ...call, idAtendimento: '10' } },
    [],
  ],
  [
    'rings again for the attendance whose call screen is still open',
    { platform: 'ios', ...inBackground, attendanceInCall: '9' },
    { data: { ...call, idAtendimento: '9' } },
    [ringsNatively],
  ],

  [
    'closes the call screen when the call has ended',
    { platform: 'android', ...inBackground, focusedRoute: 'CallManager' },
    { data: ended },
    [drops, leaves],
  ],
  [
    'closes no other screen when the call has ended',
    { platform: 'android', ...inBackground, focusedRoute: 'Home' },
    { data: ended },
    [drops],
  ],
  [
    'keeps ringing when another call has ended',
    { platform: 'android', ...inBackground, focusedRoute: 'CallManager', attendanceRinging: '9' },
    { data: { ...ended, idAtendimento: '10' } },
    [],
  ],
  [
    'closes the call screen only if the mark of the end is exactly "true"',
    { platform: 'android', ...inBackground, focusedRoute: 'CallManager' },
    { data: { chamadaEncerrada: '1' } },
    [drops],
  ],
  [
    'rings for a new call whose message also ends the former one',
    { platform: 'android', ...inBackground, focusedRoute: 'CallManager' },
    { data: { ...call, ...ended } },
    [drops, leaves, { kind: 'ringOnScreen', data: { ...call, ...ended } }],
  ],
  [
    'on iOS, accepts any mark of an end',
    { platform: 'ios', ...inBackground },
    { data: { chamadaEncerrada: '1' } },
    [endsNative],
  ],
  [
    'on iOS, ends the ringing after a missed call',
    { platform: 'ios', ...inBackground },
    { notification: missed },
    [endsNative],
  ],

  [
    'in front, does not ring, because the database reports the call',
    { platform: 'android', ...inFront },
    { data: call },
    [],
  ],
  [
    'in front, still cancels a waiting call that has ended',
    { platform: 'android', ...inFront },
    { data: ended },
    [drops],
  ],
  [
    'in front, hands over a notice on Android',
    { platform: 'android', ...inFront },
    { notification: { title: 'Exame' } },
    [{ kind: 'handOverNotice', notice: { title: 'Exame' } }],
  ],
  [
    'in front, shows a notice once on iOS, and ends the ringing after a missed call',
    { platform: 'ios', ...inFront },
    { notification: missed, data: { notification: missed } },
    [endsNative, { kind: 'repeatNotice', ...missed }],
  ],
  [
    'in front, recognises a missed call on iOS only by its exact title',
    { platform: 'ios', ...inFront },
    { notification: { title: 'chamada não atendida' } },
    [],
  ],
])('%s', (_, situation, message, steps) => {
  expect(stepsFor(message, situation)).toEqual(steps);
});

it('on iOS, recognises the translated title of a missed call in the background only', () => {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-US' }] }));
  const english: { stepsFor: typeof stepsFor } = require('./pushSteps');
  const stepsAt = (situation: Pick<Situation, 'appState'>, title: string) =>
    english.stepsFor({ notification: { title } }, { platform: 'ios', ...situation });

  expect(stepsAt(inBackground, 'Missed call')).toEqual([endsNative]);
  expect(stepsAt(inBackground, 'Chamada não atendida')).toEqual([endsNative]);
  expect(stepsAt(inFront, 'Missed call')).toEqual([]);
});

import type { PushMessage } from '@/platform/push/types';
import { type Situation, stepsFor } from './pushSteps';

const call = { status: 'CHAMADA_ATIVA', nomeProfissional: 'Dra. Lia' };
const ended = { chamadaEncerrada: 'true' };
const missed = { title: 'Chamada não atendida', body: 'Dra. Lia tentou falar com você.' };

const behind = { appState: 'background' } as const;
const inFront = { appState: 'active' } as const;

type Case = [sentence: string, situation: Situation, message: PushMessage, steps: unknown[]];

const rings = { kind: 'ringOnScreen', data: call };
const ringsNatively = { kind: 'ringNatively', professional: 'Dra. Lia' };
const drops = { kind: 'dropWaitingCall' };
const leaves = { kind: 'leaveCallScreen' };
const endsNative = { kind: 'endNativeCalls' };

it.each<Case>([
  ['Android rings on a screen', { platform: 'android', ...behind }, { data: call }, [rings]],
  ['the browser rings as Android does', { platform: 'web', ...behind }, { data: call }, [rings]],
  ['iOS rings on its own screen', { platform: 'ios', ...behind }, { data: call }, [ringsNatively]],
  ['other messages ring nowhere', { platform: 'android', ...behind }, { data: { status: 'OUTRA' } }, []],
  ['a message may have no data', { platform: 'android', ...behind }, {}, []],

  [
    'a patient who is with a professional hears of no other call',
    { platform: 'ios', ...behind, attendanceInCall: '9' },
    { data: { ...call, idAtendimento: '10' } },
    [],
  ],
  [
    'the professional whom she has just talked to can call her again',
    { platform: 'ios', ...behind, attendanceInCall: '9' },
    { data: { ...call, idAtendimento: '9' } },
    [ringsNatively],
  ],

  [
    'an ended call leaves its open screen',
    { platform: 'android', ...behind, focusedRoute: 'CallManager' },
    { data: ended },
    [drops, leaves],
  ],
  [
    'an ended call leaves no other screen',
    { platform: 'android', ...behind, focusedRoute: 'Home' },
    { data: ended },
    [drops],
  ],
  [
    'a call rings on when another one ends',
    { platform: 'android', ...behind, focusedRoute: 'CallManager', attendanceRinging: '9' },
    { data: { ...ended, idAtendimento: '10' } },
    [],
  ],
  [
    'only the exact text closes the open screen',
    { platform: 'android', ...behind, focusedRoute: 'CallManager' },
    { data: { chamadaEncerrada: '1' } },
    [drops],
  ],
  [
    'a new call may come with the end of the former one',
    { platform: 'android', ...behind, focusedRoute: 'CallManager' },
    { data: { ...call, ...ended } },
    [drops, leaves, { kind: 'ringOnScreen', data: { ...call, ...ended } }],
  ],
  [
    'on iOS any mark of an end counts',
    { platform: 'ios', ...behind },
    { data: { chamadaEncerrada: '1' } },
    [endsNative],
  ],
  ['on iOS a missed call has ended', { platform: 'ios', ...behind }, { notification: missed }, [endsNative]],

  ['in front, a call comes another way', { platform: 'android', ...inFront }, { data: call }, []],
  ['in front, an end still drops a call', { platform: 'android', ...inFront }, { data: ended }, [drops]],
  [
    'in front, Android hands a notice over',
    { platform: 'android', ...inFront },
    { notification: { title: 'Exame' } },
    [{ kind: 'handOverNotice', notice: { title: 'Exame' } }],
  ],
  [
    'in front, iOS shows a notice once, and a missed call has ended',
    { platform: 'ios', ...inFront },
    { notification: missed, data: { notification: missed } },
    [endsNative, { kind: 'repeatNotice', ...missed }],
  ],
  [
    'in front, iOS compares the title letter by letter',
    { platform: 'ios', ...inFront },
    { notification: { title: 'chamada não atendida' } },
    [],
  ],
])('%s', (_, situation, message, steps) => {
  expect(stepsFor(message, situation)).toEqual(steps);
});

it('on iOS, a missed call that is told in the language of the app ends the ringing in the background only', () => {
  jest.resetModules();
  jest.doMock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'en-US' }] }));
  const english: { stepsFor: typeof stepsFor } = require('./pushSteps');
  const stepsAt = (situation: Pick<Situation, 'appState'>, title: string) =>
    english.stepsFor({ notification: { title } }, { platform: 'ios', ...situation });

  expect(stepsAt(behind, 'Missed call')).toEqual([endsNative]);
  expect(stepsAt(behind, 'Chamada não atendida')).toEqual([endsNative]);
  expect(stepsAt(inFront, 'Missed call')).toEqual([]);
});

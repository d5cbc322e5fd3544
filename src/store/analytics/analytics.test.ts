import { telemetryLog } from '@/platform/telemetry/log';
import { store } from '@/store';
import { signInSuccess, signOut } from '../slices/auth';
import { chosenClinicc } from '../slices/chosenClinic';
import { logCustomBrazeEvent, logCustomEvent } from '.';
import { recursiveScreenName } from './screenInFocus';

const user = { origin: 'APP WEB', clinica: { produto: 'PLANO A' }, paciente: { id: 7 } };
const profile = { clinica: { id: 3, nome: 'Clínica Boa Vista' }, paciente: { id: 7 } };
const unknown = { id_clinic: 'undefined', clinic_name: 'undefined', origin: 'undefined' };

beforeEach(() => {
  store.dispatch(signOut());
  telemetryLog.length = 0;
});

it('an event contains data about the patient, as texts without spaces', async () => {
  store.dispatch(signInSuccess({ token: 'a', user, multiUserLength: 1, multiUser: [{}] }));
  store.dispatch(chosenClinicc(profile, 'a'));

  await logCustomEvent('Pac_Home');

  expect(telemetryLog).toEqual([
    ['analytics.logScreenView', undefined],
    ['analytics.setUser', '7'],
    [
      'analytics.logEvent',
      'Pac_Home',
      {
        id: 'Pac_Home',
        id_clinic: '3',
        pacient_id: '7',
        clinic_name: 'ClínicaBoaVista',
        origin: 'APPWEB',
        produto: 'PLANOA',
      },
    ],
  ]);
});

it('an event is about the patient in use, even if the login begins with another one', async () => {
  const multiUser = [{ usuario: { paciente: { id: 6 } } }, { usuario: user }];
  store.dispatch(signInSuccess({ token: 'a', user: { paciente: { id: 6 } }, multiUserLength: 2, multiUser }));
  store.dispatch(chosenClinicc(profile, 'a'));
  await logCustomEvent('Pac_Home');
  expect(telemetryLog[1]).toEqual(['analytics.setUser', '7']);
  expect(telemetryLog[2]?.[2]).toMatchObject({ pacient_id: '7', produto: 'PLANOA' });
});

it('unknown values, including null, are reported as the text "undefined"', async () => {
  store.dispatch(chosenClinicc({ clinica: { nome: null as unknown as undefined } }, 'a'));
  await logCustomBrazeEvent('Home');
  expect(telemetryLog).toEqual([['engagement.logEvent', 'Home', expect.objectContaining(unknown)]]);
});

it('without a name only the screen is reported', async () => {
  await logCustomEvent('');
  await logCustomBrazeEvent('');
  expect(telemetryLog).toEqual([['analytics.logScreenView', undefined]]);
});

it.each([
  ['a nested stack with one screen is reported by its own name', ['BottomTabs'], 'Home'],
  [
    'a nested stack with several screens is reported by the current screen',
    ['BottomTabs', 'Specialties'],
    'Specialties',
  ],
])('%s', (_, screens, name) => {
  const nested = { index: screens.length - 1, routes: screens.map((screen) => ({ name: screen })) };
  const state = { index: 1, routes: [{ name: 'Splash' }, { name: 'Home', state: nested }] };
  expect(recursiveScreenName(state)).toBe(name);
});

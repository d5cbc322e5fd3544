import { isRedelivery } from '@/platform/launchLink';
import { store } from '@/store';
import { signInSuccess, signInSuccessToken, signOut } from '@/store/slices/auth';
import { mustIgnoreLaunchLink } from './mustIgnoreLaunchLink';

jest.mock('@/platform/launchLink', () => ({ isRedelivery: jest.fn() }));

const patient = { token: 'ana', user: {}, multiUserLength: 1, multiUser: [] };

it.each([
  ['opens a tapped link if the patient has signed in with a password', signInSuccess(patient), false, false],
  [
    'ignores a redelivered link if the patient has signed in with a password',
    signInSuccess(patient),
    true,
    true,
  ],
  ['opens a redelivered link if the session was opened by a link', signInSuccessToken(patient), true, false],
  ['ignores a redelivered link if the patient has signed out', signOut(), true, true],
])('%s', (_, action, redelivered, isOld) => {
  store.dispatch(action);
  jest.mocked(isRedelivery).mockReturnValue(redelivered);
  expect(mustIgnoreLaunchLink()).toBe(isOld);
});

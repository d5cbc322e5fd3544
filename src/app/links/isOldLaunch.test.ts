import { isRedelivery } from '@/platform/launchLink';
import { store } from '@/store';
import { signInSuccess, signInSuccessToken, signOut } from '@/store/slices/auth';
import { isOldLaunch } from './isOldLaunch';

jest.mock('@/platform/launchLink', () => ({ isRedelivery: jest.fn() }));

const patient = { token: 'ana', user: {}, multiUserLength: 1, multiUser: [] };

it.each([
  ['with her password, tapped again', signInSuccess(patient), false, false],
  ['with her password, handed over again', signInSuccess(patient), true, true],
  ['by a link, handed over again', signInSuccessToken(patient), true, false],
  ['no longer, handed over again', signOut(), true, true],
])('a link, where she is signed in %s', (_, action, redelivered, isOld) => {
  store.dispatch(action);
  jest.mocked(isRedelivery).mockReturnValue(redelivered);
  expect(isOldLaunch()).toBe(isOld);
});

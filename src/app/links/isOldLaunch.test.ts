import { Platform } from 'react-native';
import { store } from '@/store';
import { signInSuccess, signInSuccessToken, signOut } from '@/store/slices/auth';
import { isOldLaunch } from './isOldLaunch';

const patient = { token: 'ana', user: {}, multiUserLength: 1, multiUser: [] };
const link = 'https://app.example/redirecionar/abc';

it('a link that Android hands over again costs nobody the session of her password', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  store.dispatch(signInSuccess(patient));
  expect(await isOldLaunch(link)).toBe(false);
  expect(await isOldLaunch(link)).toBe(true);
  expect(await isOldLaunch(`${link}/perfil`)).toBe(false);

  store.dispatch(signInSuccessToken(patient));
  expect(await isOldLaunch(`${link}/perfil`)).toBe(false);
  store.dispatch(signOut());
  expect(await isOldLaunch(`${link}/perfil`)).toBe(false);

  // On an iPhone the same link is a new tap on it.
  jest.replaceProperty(Platform, 'OS', 'ios');
  store.dispatch(signInSuccess(patient));
  expect(await isOldLaunch(`${link}/perfil`)).toBe(false);
});

import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { signInSuccess } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setMagicLink } from '@/store/slices/magicLinks';
import { storeOverlayPermission } from '@/store/slices/overlayPermission';
import { fakePlatform } from '../../../test/fakePlatform';
import { fullSignOut } from './fullSignOut';

const splash = { name: 'Splash', key: 's' };
const login = { name: 'Auth', params: { screen: 'Login' } };

const open = (name: string) =>
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ routes: [splash, { name, key: 'h' }] } as ReturnType<
      typeof navigationRef.getRootState
    >);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  open('Home');
  jest.spyOn(navigationRef, 'reset').mockImplementation(() => {});

  store.dispatch(signInSuccess({ token: 'ana', user: {}, multiUserLength: 1, multiUser: [] }));
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, 'ana'));
  store.dispatch(setMagicLink('https://example.com/redirecionar/abc'));
  store.dispatch(storeOverlayPermission(true));
});

it('opens the login at once, even without a network', () => {
  fakePlatform({});

  expect(fullSignOut(['Splash'])).toBe(true);

  expect(store.getState()).toMatchObject({
    auth: { signed: false },
    chosenClinic: { clinicToken: '' },
    magicLinks: { magicLink: '' },
    overlayPermission: { overlayPermission: true },
  });
  expect(navigationRef.reset).toHaveBeenCalledWith({ index: 1, routes: [splash, login] });
});

it('does nothing during a call', () => {
  open('Torvix');
  const before = store.getState();

  expect(fullSignOut()).toBe(false);

  expect(store.getState()).toBe(before);
  expect(navigationRef.reset).not.toHaveBeenCalled();
});

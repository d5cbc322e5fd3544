import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { signInSuccess } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setMagicLink } from '@/store/slices/magicLinks';
import { storeOverlayPermission } from '@/store/slices/overlayPermission';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { fullSignOut } from './fullSignOut';

jest.mock('@/platform/secureStore', () => require('../../../test/secureStore'));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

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

it.each([
  ['agrees', ok()],
  ['refuses', refuse(500)],
  ['no longer knows the session', refuse(401)],
])('leads to the login when the platform %s', async (_, answer) => {
  const platform = fakePlatform({ 'PUT P/usuario/remover-token-dispositivo': answer });

  expect(await fullSignOut(['Splash'])).toBe(true);

  expect(platform.sent[0]).toMatchObject({ token: 'ana', body: { dispositivo: 'IOS' } });
  expect(store.getState()).toMatchObject({
    auth: { signed: false },
    chosenClinic: { clinicToken: '' },
    magicLinks: { magicLink: '' },
    overlayPermission: { overlayPermission: true },
  });
  expect(navigationRef.reset).toHaveBeenCalledWith({ index: 1, routes: [splash, login] });
});

it('changes nothing and says so when the platform can not be reached', async () => {
  fakePlatform({ 'PUT P/usuario/remover-token-dispositivo': 'offline' });
  const before = store.getState();

  expect(await fullSignOut()).toBe(false);

  expect(store.getState()).toBe(before);
  expect(navigationRef.reset).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledWith({ title: 'Problema com a conexão. Tente novamente.' });
});

it('leaves a patient alone who has entered a call meanwhile', async () => {
  fakePlatform({
    'PUT P/usuario/remover-token-dispositivo': async () => {
      open('Torvix');
      return ok();
    },
  });
  const before = store.getState();

  expect(await fullSignOut()).toBe(false);

  expect(store.getState()).toBe(before);
  expect(navigationRef.reset).not.toHaveBeenCalled();
});

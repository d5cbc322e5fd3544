import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import type { ChangePasswordParams } from '@/core/navigation/routes/auth';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ChangePassword from './ChangePassword';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const byLink = 'POST P/usuario/modificar-senha';
const inApp = 'POST P/dados-pessoais/alterar-perfil';

const reset: ChangePasswordParams = { URLToken: 'link', URLType: 'ChangePassword' };
const change: ChangePasswordParams = { ...reset, URLType: 'ChangePasswordNew', email: 'ana@example.com' };

const open = (params?: ChangePasswordParams) =>
  openScreens({ ChangePassword }, { name: params ? 'Login' : 'Profile' }, { name: 'ChangePassword', params });

function signIn() {
  store.dispatch(signInSuccess({ token: 'ana', user: {}, multiUserLength: 1, multiUser: [] }));
  store.dispatch(chosenClinicc({ idDoPaciente: 7, login: 'ana@example.com' }, 'ana'));
}

async function save(password = 'segredo-1', confirmation = password) {
  fireEvent.changeText(screen.getByLabelText('Nova senha'), password);
  fireEvent.changeText(screen.getByLabelText('Confirmar nova senha'), confirmation);
  fireEvent.press(screen.getByRole('button', { name: 'Salvar' }));
  await wait(0);
}

const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch(signOut());
});
afterEach(() => jest.useRealTimers());

const password = { senha: 'segredo-1', confirmacaoSenha: 'segredo-1', csenha: 'segredo-1' };

it.each([
  ['a reset link', reset, byLink, 'link', password, ok('Senha alterada.'), 'Senha alterada.'],
  [
    'a change link',
    change,
    byLink,
    'link',
    { ...password, email: 'ana@example.com' },
    ok('Senha alterada.'),
    'Sua senha foi modificada com sucesso!',
  ],
  [
    'the profile',
    undefined,
    inApp,
    'ana',
    { ...password, email: 'ana@example.com' },
    ok({}),
    /^Sucesso! Verifique seu email/,
  ],
] as const)(
  'a new password after %s shows a message, signs the patient out and opens the login',
  async (...row) => {
    const [, params, route, token, body, answer, message] = row;
    const platform = fakePlatform({ [route]: answer });
    if (!params) signIn();
    await open(params);

    await save();

    expect(platform.sent[0]).toEqual({ route, token, body, headers: expect.anything() });
    expect(screen.getByText(message)).toBeTruthy();
    expect(store.getState().auth.signed).toBe(false);
    expect(inFront()[0]).toBe('ChangePassword');

    fireEvent.press(screen.getByText('Ok'));
    expect(stack()).toEqual(['Splash', 'Auth']);
    expect(inFront()[0]).toBe('Login');
  },
);

it('shows a refusal, and keeps the typed password and the session', async () => {
  fakePlatform({ [inApp]: refuse(400, 'Esta senha já foi usada.') });
  signIn();
  await open();

  await save();
  fireEvent.press(screen.getByText('Ok'));

  expect(screen.getByLabelText('Nova senha').props.value).toBe('segredo-1');
  expect(store.getState().auth.signed).toBe(true);
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeEnabled();
});

it.each([
  ['a lost connection', 'offline'],
  ['an expired link', refuse(401)],
] as const)('lets the patient retry after %s', async (_, answer) => {
  fakePlatform({ [byLink]: answer });
  await open(reset);

  await save();

  expect(showAlert).toHaveBeenCalledWith({
    title: 'Não foi possível alterar sua senha. Por favor tente mais tarde.',
  });
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeEnabled();
});

it('shows an error below both fields until it is corrected, and sends nothing', async () => {
  const platform = fakePlatform({});
  await open(reset);

  await save('segredo-1', 'segredo-2');
  expect(screen.getAllByText('A senha e a sua confirmação devem ser iguais!')).toHaveLength(2);
  fireEvent.changeText(screen.getByLabelText('Confirmar nova senha'), 'segredo-1');

  expect(screen.queryByText('A senha e a sua confirmação devem ser iguais!')).toBeNull();
  expect(platform.sent).toEqual([]);
});

it.each([
  ['the login if a link has opened the screen', reset, 'Login'],
  ['the profile if the profile has opened it', undefined, 'Profile'],
])('goes back to %s', async (_, params, screenBehind) => {
  await open(params);
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe(screenBehind);

  screen.unmount();
  await open(params);
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(inFront()[0]).toBe(screenBehind);
});

it('asks for the new password of the second account if another link is opened', async () => {
  fakePlatform({ [byLink]: ok('Senha alterada.') });
  await open(reset);
  await save();
  expect(screen.getByText('Senha alterada.')).toBeTruthy();

  const params = { ...reset, URLToken: 'another-link' };
  act(() => navigationRef.navigate('Auth', { screen: 'ChangePassword', params }));
  await wait(0);

  expect(screen.queryByText('Senha alterada.')).toBeNull();
  expect(screen.getByLabelText('Nova senha').props.value).toBe('');
});

/** Saves a new password and leaves the screen. Returns a function that lets the platform answer. */
async function saveAndLeave() {
  let resolveRequest = (_: ReturnType<typeof ok>) => {};
  fakePlatform({
    [inApp]: () =>
      new Promise((resolve) => {
        resolveRequest = resolve;
      }),
  });
  signIn();
  await open();
  await save();
  // A change would be lost now.
  expect(screen.getByLabelText('Nova senha')).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  return async () => {
    act(() => resolveRequest(ok('Senha alterada.')));
    await wait(0);
  };
}

it.each([
  ['opens the login', () => {}, 'Login'],
  ['does not leave a call', () => navigationRef.navigate('Vonage', { isSchedule: false }), 'Vonage'],
  [
    'keeps a call ringing',
    () => navigationRef.navigate('CallManager', { fcmDataMessage: {} }),
    'CallManager',
  ],
])('shows the result to a patient who has left the screen, and %s', async (_, beginCall, place) => {
  const answer = await saveAndLeave();
  act(beginCall);
  await answer();

  expect(showAlert).toHaveBeenCalledWith({ title: 'Senha alterada.' });
  expect(inFront()[0]).toBe(place);
});

it('neither tells another patient in use about the new password nor sends them to the login', async () => {
  const answer = await saveAndLeave();
  act(() => void store.dispatch(chosenClinicc({ idDoPaciente: 99 }, 'tom')));
  await answer();

  expect(showAlert).not.toHaveBeenCalled();
  expect(inFront()[0]).toBe('Profile');
});

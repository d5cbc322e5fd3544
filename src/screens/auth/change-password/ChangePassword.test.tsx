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

function beSignedIn() {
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
] as const)('%s: a new password signs out, says so and leads to the login', async (...row) => {
  const [, params, route, token, body, answer, message] = row;
  const platform = fakePlatform({ [route]: answer });
  if (!params) beSignedIn();
  await open(params);

  await save();

  expect(platform.sent[0]).toEqual({ route, token, body, headers: expect.anything() });
  expect(screen.getByText(message)).toBeTruthy();
  expect(store.getState().auth.signed).toBe(false);
  expect(inFront()[0]).toBe('ChangePassword');

  fireEvent.press(screen.getByText('Ok'));
  expect(stack()).toEqual(['Splash', 'Auth']);
  expect(inFront()[0]).toBe('Login');
});

it('a refusal is told, and what was typed and who is signed in stay', async () => {
  fakePlatform({ [inApp]: refuse(400, 'Esta senha já foi usada.') });
  beSignedIn();
  await open();

  await save();
  fireEvent.press(screen.getByText('Ok'));

  expect(screen.getByLabelText('Nova senha').props.value).toBe('segredo-1');
  expect(store.getState().auth.signed).toBe(true);
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeEnabled();
});

it.each([
  ['offline', 'offline'],
  ['a link that has run out', refuse(401)],
] as const)('%s: nothing has changed, and she can try again', async (_, answer) => {
  fakePlatform({ [byLink]: answer });
  await open(reset);

  await save();

  expect(showAlert).toHaveBeenCalledWith({
    title: 'Não foi possível alterar sua senha. Por favor tente mais tarde.',
  });
  expect(screen.getByRole('button', { name: 'Salvar' })).toBeEnabled();
});

it('a mistake is not sent, stands below both fields and goes once it is mended', async () => {
  const platform = fakePlatform({});
  await open(reset);

  await save('segredo-1', 'segredo-2');
  expect(screen.getAllByText('A senha e a sua confirmação devem ser iguais!')).toHaveLength(2);
  fireEvent.changeText(screen.getByLabelText('Confirmar nova senha'), 'segredo-1');

  expect(screen.queryByText('A senha e a sua confirmação devem ser iguais!')).toBeNull();
  expect(platform.sent).toEqual([]);
});

it.each([
  ['a link', reset, 'Login'],
  ['the profile', undefined, 'Profile'],
])('the ways back of somebody who came from %s', async (_, params, screenBehind) => {
  await open(params);
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe(screenBehind);

  screen.unmount();
  await open(params);
  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  expect(inFront()[0]).toBe(screenBehind);
});

it.each([
  ['needs her new password', undefined, 'Login'],
  ['stays in the call that she has taken meanwhile', 'Vonage', 'Vonage'],
] as const)('who does not wait for the answer learns of it where she is, and %s', async (_, call, place) => {
  let answer = (_: ReturnType<typeof ok>) => {};
  fakePlatform({
    [inApp]: () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  });
  beSignedIn();
  await open();
  await save();

  fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  if (call) act(() => navigationRef.navigate(call, { isSchedule: false }));
  act(() => answer(ok('Senha alterada.')));
  await wait(0);

  expect(showAlert).toHaveBeenCalledWith({ title: 'Senha alterada.' });
  expect(inFront()[0]).toBe(place);
});

/*
 * Runs the login screen with the real store and navigation against a faked platform. `good` holds
 * the answers of a sign-in that reaches the home, and the tests override single entries to force
 * another ending. They then compare the route in front, the requests sent and the messages shown.
 * The store outlives each test, so the signed-in state has to be cleared between them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { isConnected } from '@/platform/connectivity';
import { store } from '@/store';
import { signOut } from '@/store/slices/auth';
import { modalIn } from '@/store/slices/modal';
import { selectSignup, setCPF } from '@/store/slices/signup';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import Login from './Login';

jest.mock('@/platform/connectivity', () => ({ isConnected: jest.fn() }));
// Connection problems are reported through this alert. The tests read its last call to find the
// title and the buttons.
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const login = 'POST P/usuario/login/oq/';
const entry = { token: 'ana', usuario: { paciente: { id: 7 } } };
/**
 * The login answer is a function, so each sign-in gets a newly built list of profiles.
 * `requestSignIn` compares the profiles before and after by identity.
 */
const good = {
  [login]: () => ok([entry]),
  'GET P/usuario/validar-token': ok({ idDoPaciente: 7 }),
  'GET P/usuario/termo-aceito': ok(true),
  'GET P/clinica/configuracoes/': ok({ idClinica: 1 }),
};

const open = () => openScreens({ Login }, { name: 'Login' });

/**
 * The wait gives the requests that follow the login time to finish, so the next screen is already
 * in front on return.
 */
async function signIn(email = 'ana@example.com', password = 'segredo') {
  fireEvent.changeText(screen.getByLabelText('CPF ou Email'), email);
  fireEvent.changeText(screen.getByLabelText('Senha'), password);
  fireEvent.press(screen.getByText('Acessar conta'));
  await wait(100);
}

// Clearing the mocks removes their recorded calls, so an alert of an earlier test cannot be
// mistaken for a new one.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(isConnected).mockResolvedValue(true);
  store.dispatch(signOut());
});
afterEach(() => jest.useRealTimers());

/**
 * Finds a field even while the home or a dialog covers the login.
 */
const field = (label: string) => screen.getByLabelText(label, { includeHiddenElements: true });

it('sends the login without the spaces around it, opens the home and clears the form', async () => {
  const platform = fakePlatform(good);
  await open();

  await signIn('529.982.247-25 ');

  // Only the outer space goes. Dots and dash stay, unlike in the request for a new password, which
  // sends a CPF as digits.
  expect(platform.sent[0]?.body).toMatchObject({ email: '529.982.247-25', senha: 'segredo' });
  expect(inFront()).toEqual(['Home', { screen: 'BottomTabs' }]);
  await wait(1000);
  expect(field('CPF ou Email').props.value).toBe('');
  expect(field('Senha').props.value).toBe('');
});

// "ana" is rejected before sending, although it is not empty. With both fields empty, both
// mistakes appear at once, the login's first.
it.each([
  ['ana', 'segredo', ['Login inválido']],
  ['ana@example.com', '', ['Senha inválida']],
  ['', '', ['Login inválido', 'Senha inválida']],
])('"%s" with the password "%s" is not sent', async (email, password, mistakes) => {
  const platform = fakePlatform(good);
  await open();
  // An untouched form shows no mistakes.
  expect(screen.queryByText(/inválid/)).toBeNull();

  await signIn(email, password);

  expect(screen.getAllByText(/inválid/).map(({ props }) => props.children)).toEqual(mistakes);
  expect(platform.sent).toEqual([]);
});

// Each case changes one answer of `good`; the rest would lead to the home.
it.each<[string, Parameters<typeof fakePlatform>[0], unknown[]]>([
  [
    'the profile list for a login with several patients',
    { [login]: ok([entry, entry]) },
    ['Multiprofile', { previous_screen: 'Login', way: 'Multiprofile', showModal: true, fromLogin: true }],
  ],
  [
    'the terms if they are not accepted yet',
    { 'GET P/usuario/termo-aceito': ok(false) },
    ['TermsOfUse', { backToLogin: true, clinic: { idDoPaciente: 7 } }],
  ],
  [
    'the second factor if the clinic requires it',
    { 'GET P/clinica/configuracoes/': ok({ flagHabilitarAutenticacaoDoisFatoresLoginPaciente: true }) },
    ['MFA', { fromMultiprofile: false, fromLogin: true, fromUseTerms: false, path: undefined }],
  ],
])('opens %s', async (_, answers, route) => {
  // The order matters: the answers of the case must come last to win over the good ones.
  fakePlatform({ ...good, ...answers });
  await open();

  await signIn();

  expect(inFront()).toEqual(route);
});

it('shows a refusal after the busy overlay has closed, and keeps the typed login', async () => {
  fakePlatform({ [login]: refuse(400, 'Senha incorreta.') });
  await open();

  await signIn();
  // Together with the 100 ms inside `signIn` this makes 500 ms after the press, when the refusal
  // must still be hidden. At 700 ms it must be visible.
  await wait(400);
  expect(screen.queryByText(/Senha incorreta/)).toBeNull();
  await wait(200);
  expect(screen.getByText(/Senha incorreta/)).toBeTruthy();

  fireEvent.press(screen.getByText('Ok'));
  await wait(400);
  expect(screen.queryByText(/Senha incorreta/)).toBeNull();
  expect(field('Senha').props.value).toBe('segredo');
});

it('opens the activation for an account that was never activated, without the CPF of an earlier sign-up', async () => {
  // Stored before the login opens, so that the reset on focus has something to delete.
  store.dispatch(setCPF({ cpf: '529.982.247-25' }));
  fakePlatform({ [login]: refuse(400, 'STATUS_USUARIO_INATIVO') });
  await open();

  await signIn();
  await wait(600);
  expect(screen.getByText('Ative sua conta')).toBeTruthy();
  fireEvent.press(screen.getByText('Ok'));
  await wait(0);

  expect(inFront()[0]).toBe('UserActivation');
  expect(selectSignup(store.getState()).cpf).toBe('');
});

// The number counts the requests up to the failure. In the lists the first attempt gets "offline"
// and the retry the good answer.
it.each([
  ['the phone is offline', {}, 0],
  ['the sign-in is not answered', { [login]: ['offline', good[login]] }, 1],
  ['a check after the sign-in is not answered', { 'GET P/usuario/termo-aceito': ['offline', ok(true)] }, 3],
] as const)('when %s, the patient can retry without typing', async (_, answers, sent) => {
  // Holds for one call only; the retry finds the phone online again.
  if (sent === 0) jest.mocked(isConnected).mockResolvedValueOnce(false);
  const platform = fakePlatform({ ...good, ...answers } as Parameters<typeof fakePlatform>[0]);
  await open();

  await signIn();
  await wait(600);

  expect(platform.sent).toHaveLength(sent);
  expect(screen.queryByText('Falha na Autenticação')).toBeNull();
  // If no alert was shown, the fallback makes the comparison of the title fail instead of the
  // destructuring.
  const [{ title, buttons }] = jest.mocked(showAlert).mock.lastCall ?? [{ title: '' }];
  expect(title).toBe('Problema com a conexão. Tente novamente.');

  // The alert is mocked, so its button is pressed by calling the handler. `void` drops the result,
  // which keeps `act` synchronous.
  act(() => void buttons?.find(({ text }) => text === 'Tentar novamente')?.onPress?.());
  await wait(100);
  expect(inFront()[0]).toBe('Home');
});

it('blocks going back, and shows no failure while the home covers it', async () => {
  const platform = fakePlatform(good);
  await open();
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe('Login');

  await signIn();
  // Counted once the home is open, so that any request during the next five seconds would show.
  const { length } = platform.sent;
  act(() => void store.dispatch(modalIn()));
  await wait(5000);

  expect(screen.queryByText('Falha na Autenticação', { includeHiddenElements: true })).toBeNull();
  expect(platform.sent).toHaveLength(length);
});

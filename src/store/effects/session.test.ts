import { rememberedCredentials } from '@/core/api/credentials';
import { isCalled, navigate } from '@/core/navigation';
import { store } from '@/store';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import {
  type SignInRequest,
  signInEnded,
  signInRequest,
  signInSuccess,
  signInToken,
  signOut,
} from '../slices/auth';
import { chosenClinicc } from '../slices/chosenClinic';

jest.mock('@/core/navigation', () => ({ navigate: jest.fn(), isCalled: jest.fn(() => false) }));

const login = 'POST P/usuario/login/oq/';
const typed = { email: 'ana@example.com', password: 'secret' };
const remembered = { login: 'old@example.com', password: 'old-secret' };
const nothing = { login: '', password: '' };
const connectionProblem = 'Problema com a conexão. Tente novamente.';

const entry = (id: number, token: string) => ({
  token,
  refreshToken: `r-${id}`,
  usuario: { paciente: { id } },
});
const family = [entry(6, 'fresh-6'), entry(7, 'fresh-7')];
const child = { idDoPaciente: 7, paciente: { id: 7 } };

const replace = jest.fn();
const silentlyFrom = (name: string): SignInRequest => ({
  navigation: { replace },
  navigationState: { index: 1, routes: [{ name: 'Other' }, { name }] },
});

/** Long enough for all answers that are available already. */
const settle = () => new Promise((done) => setTimeout(done, 20));
const state = () => store.getState();

async function signInWith(request: SignInRequest) {
  store.dispatch(signInRequest(request));
  await settle();
}

beforeEach(async () => {
  jest.clearAllMocks();
  store.dispatch(signOut());
  await rememberedCredentials.remember(remembered.login, remembered.password);
});

/** Signs a family in and chooses its second patient. */
function signInFamily() {
  store.dispatch(signInSuccess({ token: 'old-6', user: {}, multiUserLength: 2, multiUser: family }));
  store.dispatch(chosenClinicc(child, 'old-7'));
}

it('a typed sign-in opens the session of the first profile and remembers the login', async () => {
  const platform = fakePlatform({ [login]: ok(family) });

  await signInWith(typed);

  expect(platform.log()).toEqual([login]);
  expect(state().auth).toMatchObject({ signed: true, signedMagic: false, loading: false, token: 'fresh-6' });
  expect(state().user).toMatchObject({
    user: { refreshToken: 'r-6' },
    multiUserLength: 2,
    multiUser: family,
  });
  expect(await rememberedCredentials.read()).toEqual({ login: typed.email, password: typed.password });
});

it('a sign-in without a typed password uses the remembered one', async () => {
  const platform = fakePlatform({ [login]: ok(family) });

  await signInWith({ email: 'ana@example.com', password: '' });

  expect(platform.sent[0]?.body).toMatchObject({ email: 'ana@example.com', senha: remembered.password });
});

it('a silent sign-in renews the chosen profile before it reports success', async () => {
  signInFamily();
  const platform = fakePlatform({
    [login]: ok(family),
    'GET P/usuario/validar-token': () => {
      expect(state().auth.token).toBe('old-6');
      return ok({ ...child, nome: 'Bia' });
    },
    'GET P/clinica/configuracoes/': ok({ idClinica: 1 }),
  });

  await signInWith(silentlyFrom('Splash'));

  expect(platform.log()).toEqual([
    login,
    'GET P/usuario/validar-token fresh-7',
    'GET P/clinica/configuracoes/ fresh-7',
  ]);
  expect(state().chosenClinic).toEqual({ chosenClinic: { ...child, nome: 'Bia' }, clinicToken: 'fresh-7' });
  expect(state().auth.token).toBe('fresh-6');
  expect(state().clinicConfig.clinicData).toEqual({ idClinica: 1 });
});

it('a patient who is chosen by a call during a silent sign-in stays in use', async () => {
  signInFamily();
  fakePlatform({
    [login]: ok(family),
    'GET P/usuario/validar-token': () => {
      store.dispatch(chosenClinicc({ idDoPaciente: 6 }, 'sister'));
      return ok(child);
    },
  });

  await signInWith(silentlyFrom('Splash'));

  expect(state().chosenClinic).toEqual({ chosenClinic: { idDoPaciente: 6 }, clinicToken: 'sister' });
});

it('a silent sign-in that is refused during a call does not leave the call', async () => {
  signInFamily();
  fakePlatform({ [login]: refuse(400, 'Senha inválida.') });
  jest.mocked(isCalled).mockReturnValueOnce(true);

  await signInWith(silentlyFrom('Splash'));

  expect(replace).not.toHaveBeenCalled();
  expect(state().chosenClinic.clinicToken).toBe('old-7');
  expect(state().auth).toMatchObject({ signed: true, isSessionOver: true, msg: 'Senha inválida.' });
});

it.each([
  ['a sign-in with the same login keeps the patient in use', family, 'old-7'],
  ['a sign-in with another login removes the patient in use', [entry(9, 'fresh-9')], ''],
])('%s', async (_, profiles, clinicToken) => {
  signInFamily();
  fakePlatform({ [login]: ok(profiles) });

  await signInWith(typed);

  expect(state().chosenClinic.clinicToken).toBe(clinicToken);
});

describe('a refusal signs out and forgets the login', () => {
  it.each<[string, SignInRequest, object, boolean]>([
    ['typed sign-in', typed, refuse(400, 'Senha inválida.'), false],
    ['typed sign-in with HTTP 401', typed, refuse(401, 'Senha inválida.'), false],
    ['silent sign-in on the login screen', silentlyFrom('Login'), refuse(400, 'Senha inválida.'), false],
    ['silent sign-in on the splash screen', silentlyFrom('Splash'), refuse(400, 'Senha inválida.'), true],
    [
      'a login without profiles',
      silentlyFrom('Splash'),
      { ...ok([]), body: { status: 200, msg: 'Senha inválida.' } },
      true,
    ],
  ])('%s', async (_, request, reply, leadsToLogin) => {
    signInFamily();
    fakePlatform({ [login]: reply as ReturnType<typeof ok> });

    await signInWith(request);

    expect(state().auth).toMatchObject({ signed: false, loading: false, msg: 'Senha inválida.' });
    expect(state().modal.modal).toBe(true);
    expect(await rememberedCredentials.read()).toEqual(nothing);
    expect(replace.mock.calls).toEqual(leadsToLogin ? [['Auth', { screen: 'Login' }]] : []);
    expect(state().chosenClinic.clinicToken).toBe(leadsToLogin ? '' : 'old-7');
  });
});

it.each([
  ['no connection at the sign-in', { [login]: 'offline' as const }],
  ['a server error', { [login]: refuse(500, 'Erro interno.') }],
  ['an error page of a gateway', { [login]: { httpStatus: 503, body: '<h1>Service Unavailable</h1>' } }],
  ['an error page of a firewall', { [login]: { httpStatus: 403, body: '<h1>Forbidden</h1>' } }],
  ['a malformed answer', { [login]: ok({}) }],
  [
    'no connection at the profile check',
    { [login]: ok(family), 'GET P/usuario/validar-token': 'offline' as const },
  ],
])('the session and the login are kept after %s', async (_, routes) => {
  signInFamily();
  fakePlatform(routes);

  await signInWith(silentlyFrom('Multiprofile'));

  expect(state().auth).toMatchObject({ signed: true, loading: false, msg: connectionProblem });
  expect(state().chosenClinic).toEqual({ chosenClinic: child, clinicToken: 'old-7' });
  expect((await rememberedCredentials.read()).password).not.toBe('');
  expect(replace).not.toHaveBeenCalled();
});

it('a server error without a reason is reported as a connection problem', async () => {
  fakePlatform({ [login]: refuse(500, '') });

  await signInWith(typed);

  expect(state().auth.msg).toBe(connectionProblem);
});

it('a malformed answer ends the loading state of a typed sign-in', async () => {
  fakePlatform({ [login]: ok({}) });

  await signInWith(typed);

  expect(state().auth).toMatchObject({ signed: false, loading: false });
  expect(state().modal.modal).toBe(true);
});

it('an unexpected error ends the loading state of a sign-in', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(rememberedCredentials, 'read').mockRejectedValueOnce(new Error('locked'));

  await signInWith(typed);

  expect(state().auth).toMatchObject({ loading: false, msg: connectionProblem });
});

/** An answer that arrives only when the test calls `release`. */
function heldBack(answer: ReturnType<typeof ok>) {
  let release = () => {};
  const held = new Promise<typeof answer>((done) => {
    release = () => done(answer);
  });
  return { reply: () => held, release };
}

it.each<[string, () => void, object]>([
  [
    'another sign-in',
    () => store.dispatch(signInRequest({ email: 'bia@example.com', password: 'b' })),
    { signed: true, token: 'b' },
  ],
  ['a sign-out', () => store.dispatch(signOut()), { signed: false, token: undefined }],
  ['a choice of profile', () => store.dispatch(signInEnded()), { signed: false, loading: false }],
])('%s cancels the running sign-in', async (_, overtake, auth) => {
  const first = heldBack(ok([entry(1, 'a')]));
  fakePlatform({ [login]: [first.reply, ok([entry(2, 'b')])] });
  store.dispatch(signInRequest(typed));
  await settle();

  overtake();
  await settle();
  first.release();
  await settle();

  expect(state().auth).toMatchObject(auth);
  expect((await rememberedCredentials.read()).login).not.toBe(typed.email);
});

describe('a mailed link', () => {
  const exchange = 'GET P/usuario/autenticacao-tokenid/abc';
  const routes = {
    [exchange]: ok('link'),
    'POST R/integration/app-paciente/usuario/login/link-magico-paciente': ok(family),
    'GET R/usuario/meusdados': ok({ usuario: { paciente: { id: 7 } } }),
  };

  it('signs in and remembers no login', async () => {
    fakePlatform(routes);
    await rememberedCredentials.forget();

    store.dispatch(signInToken({ token: 'abc' }));
    await settle();

    expect(state().auth).toMatchObject({ signed: true, signedMagic: true, token: 'link' });
    expect(state().user.user).toMatchObject({ paciente: { id: 7 }, refreshToken: 'r-7' });
    expect(await rememberedCredentials.read()).toEqual(nothing);
  });

  it.each([
    ['refused', refuse(400, 'Link expirado.'), 'Link expirado.'],
    ['unanswered', 'offline' as const, connectionProblem],
  ])('leads to the login screen when it is %s', async (_, reply, msg) => {
    fakePlatform({ ...routes, [exchange]: reply });

    store.dispatch(signInToken({ token: 'abc' }));
    await settle();

    expect(state().auth).toMatchObject({ signed: false, loading: false, msg });
    expect(navigate).toHaveBeenCalledWith('Auth', { screen: 'Login' });
  });

  it('keeps a ringing call open when it is refused', async () => {
    fakePlatform({ ...routes, [exchange]: refuse(400, 'Link expirado.') });
    jest.mocked(isCalled).mockReturnValueOnce(true);
    jest.mocked(navigate).mockClear();

    store.dispatch(signInToken({ token: 'abc' }));
    await settle();

    expect(navigate).not.toHaveBeenCalled();
  });
});

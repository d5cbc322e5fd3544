import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import TermsOfUse from './TermsOfUse';

const accept = 'GET P/usuario/aceitar-termo';
const check = 'GET P/usuario/validar-token';
const config = 'GET P/clinica/configuracoes/';

const ana = { token: 'ana', usuario: { origin: 'VELMORA', paciente: { id: 7 } } };
const tom = { token: 'tom', usuario: { paciente: { id: 8 } } };
const ofAna = { idDoPaciente: 7, clinica: { nome: 'Clínica Central' } };
const ofTom = { idDoPaciente: 8, clinica: { nome: 'Espaço Equilíbrio' } };

const good = { [accept]: ok(true), [check]: ok(ofAna), [config]: ok({ idClinica: 1 }) };

function signIn(token: string, multiUser: object[]) {
  store.dispatch(signOut());
  store.dispatch(signInSuccess({ token, user: {}, multiUserLength: multiUser.length, multiUser }));
}
const open = (params: object) =>
  openScreens({ TermsOfUse }, { name: 'Multiprofile' }, { name: 'TermsOfUse', params });
async function agree() {
  fireEvent.press(screen.getByText('Li e aceito o termo de uso'));
  await wait(600);
}

beforeEach(() => {
  jest.useFakeTimers();
  signIn('ana', [ana]);
});
afterEach(() => jest.useRealTimers());

it('shows the name of the clinic, and opens the home after its terms are accepted', async () => {
  const platform = fakePlatform(good);
  await open({ backToLogin: true, clinic: ofAna });
  expect(screen.getByText('Clínica Central')).toBeTruthy();

  await agree();

  expect(inFront()).toEqual(['Home', { screen: 'BottomTabs' }]);
  expect(platform.log()).toEqual([`${accept} ana`, `${check} ana`, `${config} ana`]);
});

it.each([
  ['the chosen profile', { clinic: ofTom, clinicToken: 'tom' }, 'tom'],
  ['the link if a link has signed the patient in', { clinic: ofTom, backToLogin: true }, 'link'],
])('continues with the session of %s', async (_, params, token) => {
  signIn('link', [ana, tom]);
  const demandsCode = { flagHabilitarAutenticacaoDoisFatoresLoginPaciente: true };
  fakePlatform({ ...good, [check]: ok(), [config]: ok(demandsCode) });
  await open(params);

  await agree();

  expect(inFront()).toEqual(['MFA', { fromMultiprofile: false, fromLogin: true, fromUseTerms: true }]);
  expect(store.getState().chosenClinic).toEqual({ chosenClinic: ofTom, clinicToken: token });
});

it.each([
  ['a refused acceptance', { [accept]: refuse(500) }],
  ['an acceptance without an answer', { [accept]: 'offline' }],
  ['a refused check after the acceptance', { [check]: refuse(403) }],
  ['a check without an answer', { [check]: 'offline' }],
] as const)('shows an error after %s, and lets the patient retry', async (_, answers) => {
  fakePlatform({ ...good, ...answers });
  await open({ backToLogin: true, clinic: ofAna });

  await agree();
  expect(screen.getByText(/erro de comunicação/)).toBeTruthy();
  fireEvent.press(screen.getByText('Ok'));
  await wait(300);

  fakePlatform(good);
  await agree();
  expect(inFront()[0]).toBe('Home');
});

it.each([
  ['the profile list', { clinic: ofTom, clinicToken: 'tom' }, 'tom', 'Multiprofile', true],
  ['the login', { clinic: ofAna, backToLogin: true }, 'ana', 'Login', false],
])('goes back to %s if the session has expired', async (_, params, token, route, signed) => {
  signIn('ana', [ana, tom]);
  const platform = fakePlatform({ ...good, [accept]: refuse(401, 'Sua sessão expirou.') });
  await open(params);

  await agree();

  expect(inFront()[0]).toBe(route);
  expect(store.getState()).toMatchObject({ auth: { signed }, modal: { modal: !signed } });
  expect(platform.log()).toEqual([`${accept} ${token}`]);
});

it('keeps the patient in use if they go back before the checks have ended', async () => {
  signIn('ana', [ana, tom]);
  store.dispatch(chosenClinicc(ofAna, 'ana'));
  const late = () => new Promise<ReturnType<typeof ok>>((answer) => setTimeout(answer, 1000, ok(ofTom)));
  fakePlatform({ ...good, [check]: late });
  await open({ clinic: ofTom, clinicToken: 'tom' });

  await agree();
  act(() => navigationRef.goBack());
  await wait(5000);

  expect(store.getState().chosenClinic.clinicToken).toBe('ana');
});

it('continues after a refused acceptance if the origin of the patient has no terms', async () => {
  signIn('ana', [{ ...ana, usuario: { ...ana.usuario, origin: 'OQ' } }]);
  fakePlatform({ ...good, [accept]: refuse(400), [check]: refuse(400) });
  await open({ backToLogin: true, clinic: ofAna });

  await agree();

  expect(inFront()[0]).toBe('Home');
});

it.each([
  ['the system button', () => act(() => navigationRef.goBack())],
  ['the arrow in the header', () => fireEvent.press(screen.getByLabelText('Voltar'))],
])('%s leads back to the profiles, or to the login if the patient came from there', async (_, goBack) => {
  fakePlatform({});
  await open({ backToLogin: false, clinic: ofTom });
  goBack();
  await wait(0);
  expect(inFront()[0]).toBe('Multiprofile');
  expect(store.getState().auth.signed).toBe(true);

  act(() => navigationRef.navigate('Auth', { screen: 'TermsOfUse', params: { backToLogin: true } }));
  await wait(0);
  goBack();
  await wait(0);
  expect(inFront()[0]).toBe('Login');
  expect(store.getState().auth.signed).toBe(false);
});

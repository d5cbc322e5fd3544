import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { rememberedCredentials } from '@/core/api/credentials';
import { navigationRef, returnToScreen } from '@/core/navigation';
import { keepConnectedLabs } from '@/flows/labs/connectedLabs';
import { showAlert } from '@/platform/alert';
import { secureStore } from '@/platform/secureStore';
import { isUpdateAvailable } from '@/platform/updates';
import { store } from '@/store';
import { signInEnded, signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc, resetChosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { mfa } from '@/store/slices/mfa';
import { storeOverlayPermission } from '@/store/slices/overlayPermission';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { wait } from '../../../test/openScreens';
import CodePushUpdateScreen from './CodePushUpdateScreen';
import { Splash } from './Splash';

let mockQueue: unknown = null;
jest.mock('@/platform/realtime', () => ({
  firebaseApp: {
    watchValue(path: string, listener: (value: unknown) => void) {
      if (mockQueue && path.includes('/imediato/')) setTimeout(listener, 1000, mockQueue);
      else listener(null);
      return () => {};
    },
  },
}));
let mockLink: string | null = null;
jest.mock('@/platform/launchLink', () => ({
  readLaunchLink: async () => mockLink,
  isRedelivery: () => false,
}));
jest.mock('../links/isOwnLink', () => ({ isOwnLink: () => true }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/updates', () => ({
  isUpdateAvailable: jest.fn(async () => false),
  forbidRestart: jest.fn(),
  allowRestart: jest.fn(async () => false),
}));

const Root = createNativeStackNavigator();
const EmptyScreen = () => null;

const login = 'POST P/usuario/login/oq/';
const check = 'GET P/usuario/validar-token';
const config = 'GET P/clinica/configuracoes/';
const entry = { token: 'fresh', usuario: { paciente: { id: 7 } } };
const profile = { idDoPaciente: 7, paciente: { id: 7 }, clinica: { id: 3 } };
const requiresCode = { flagHabilitarAutenticacaoDoisFatoresLoginPaciente: true };
const goodAnswers = {
  [login]: () => ok([entry]),
  [check]: ok(profile),
  'GET P/usuario/termo-aceito': ok(true),
  [config]: ok({ idClinica: 3 }),
};
const noAnswer = () => new Promise<never>(() => {});

/** The name of the current screen, in the root stack or inside the Auth stack. */
function inFront() {
  const route = navigationRef.getCurrentRoute();
  return (
    (route?.params as { screen?: string } | undefined)?.screen?.replace('BottomTabs', 'Home') ?? route?.name
  );
}

async function start(ms = 1600) {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator UNSTABLE_router={returnToScreen}>
          <Root.Screen name="Splash" component={Splash} />
          <Root.Screen name="CodePushUpdateScreen" component={CodePushUpdateScreen} />
          <Root.Screen name="Auth" component={EmptyScreen} />
          <Root.Screen name="Home" component={EmptyScreen} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await wait(ms);
}

beforeEach(async () => {
  jest.useFakeTimers();
  mockLink = mockQueue = null;
  store.dispatch(signOut());
  store.dispatch(signInSuccess({ token: 'old', user: {}, multiUserLength: 1, multiUser: [entry] }));
  store.dispatch(chosenClinicc(profile, 'old'));
  store.dispatch(storeClinicConfig({ idClinica: 3 }));
  await rememberedCredentials.remember('ana@example.com', 'segredo');
});
afterEach(() => jest.useRealTimers());

type Routes = Parameters<typeof fakePlatform>[0];
type Case = { case: string; before?: () => unknown; answers?: Routes; leadsTo: string };

it.each<Case>([
  { case: 'nobody signed in', before: () => store.dispatch(signOut()), leadsTo: 'Login' },
  { case: 'a patient who is still signed in', leadsTo: 'Home' },
  {
    case: 'a patient whose login the phone has lost',
    before: rememberedCredentials.forget,
    leadsTo: 'Login',
  },
  { case: 'a changed password', answers: { [login]: refuse(400, 'Senha inválida.') }, leadsTo: 'Login' },
  {
    case: 'a patient whom the platform has blocked',
    answers: { [check]: refuse(403, 'Conta bloqueada.') },
    leadsTo: 'Login',
  },
  { case: 'no connection', answers: { [login]: 'offline', [config]: 'offline' }, leadsTo: 'Home' },
  {
    case: 'no connection, in a clinic that requires a code',
    before: () => store.dispatch(storeClinicConfig(requiresCode)),
    answers: { [login]: 'offline', [config]: 'offline' },
    leadsTo: 'MFA',
  },
  {
    case: 'an outage of the configuration, in a clinic that has required a code before',
    before: () => store.dispatch(storeClinicConfig(requiresCode)),
    answers: { [config]: refuse(500) },
    leadsTo: 'MFA',
  },
  { case: 'an outage of the configuration', answers: { [config]: 'offline' }, leadsTo: 'Home' },
  { case: 'a clinic that now requires a code', answers: { [config]: ok(requiresCode) }, leadsTo: 'MFA' },
  {
    case: 'a sign-in that was interrupted before the checks',
    before: () => store.dispatch(resetChosenClinicc()),
    leadsTo: 'Home',
  },
  {
    case: 'several patients, none of them chosen',
    before: () => store.dispatch(resetChosenClinicc()),
    answers: { [login]: ok([entry, entry]) },
    leadsTo: 'Multiprofile',
  },
])('opens $leadsTo for $case', async ({ before, answers, leadsTo }) => {
  await before?.();
  fakePlatform({ ...goodAnswers, ...answers });

  await start();

  expect(inFront()).toBe(leadsTo);
});

it('forgets a patient who came by a link when the app starts again', async () => {
  await rememberedCredentials.forget();
  await keepConnectedLabs({ lab: 'Lab Centro', valueArray: [], cpf: '100.001.018-00', isAuthorized: true });
  store.dispatch(storeOverlayPermission(true));
  fakePlatform(goodAnswers);

  await start();

  expect(inFront()).toBe('Login');
  expect(await secureStore.read('@rudovevivuve:connectedLabs')).toBeNull();
  // The permission belongs to the phone, not to the patient.
  expect(store.getState().overlayPermission.overlayPermission).toBe(true);
});

it('opens with the saved data if the platform does not answer for 10 seconds', async () => {
  fakePlatform({ ...goodAnswers, [login]: noAnswer });

  await start();
  await wait(3000);
  expect(screen.getByLabelText('Carregando')).toBeTruthy();
  await wait(7000);

  expect(inFront()).toBe('Home');
  expect(store.getState().auth).toMatchObject({ signed: true, loading: false });
});

it('lets nobody in without a configuration of the clinic, and offers to retry', async () => {
  store.dispatch(storeClinicConfig({}));
  fakePlatform({ ...goodAnswers, [config]: ['offline', ok(requiresCode)] });

  await start();
  expect(inFront()).toBe('Splash');
  fireEvent.press(screen.getByText('Tentar novamente'));
  await wait(0);

  expect(inFront()).toBe('MFA');
});

it('starts again if the sign-in has ended without opening another screen', async () => {
  fakePlatform({ ...goodAnswers, [login]: [noAnswer, ok([entry])] });

  await start();
  act(() => void store.dispatch(signInEnded()));
  await wait(0);

  expect(inFront()).toBe('Home');
});

it('leaves a patient alone who has passed the second factor during a call that came at the start', async () => {
  fakePlatform(goodAnswers);

  await start(500);
  act(() => navigationRef.navigate('Auth', { screen: 'Login' }));
  act(() => void store.dispatch(mfa({ mfaActive: true, userAuthenticated: true })));
  await wait(1600);

  expect(store.getState().mfa.data.userAuthenticated).toBe(true);
});

it('signs nobody in while a patient in the queue is asked whether a link may end the session', async () => {
  mockLink = 'https://app.example/redirecionar/abc';
  mockQueue = { filaAtendimento: { status: 'AGUARDANDO_ATENDIMENTO' } };
  const platform = fakePlatform(goodAnswers);

  await start();
  await wait(10_000);
  expect(platform.sent).toEqual([]);
  const [{ buttons }] = jest.mocked(showAlert).mock.lastCall ?? [{ title: '' }];
  await act(async () => buttons?.find(({ text }) => text === 'Continuar esperando')?.onPress?.());
  await wait(1600);

  expect(inFront()).toBe('Home');
});

it('waits only a limited time for the check for updates', async () => {
  fakePlatform(goodAnswers);
  jest.mocked(isUpdateAvailable).mockImplementationOnce(noAnswer);

  await start();
  await wait(6000);
  expect(inFront()).toBe('Splash');
  await wait(300);

  expect(inFront()).toBe('Home');
});

it('opens the home screen if an update can not be installed', async () => {
  fakePlatform(goodAnswers);
  jest.mocked(isUpdateAvailable).mockResolvedValue(true);

  await start();
  expect(inFront()).toBe('Splash');
  await wait(1500);

  expect(inFront()).toBe('Home');
});

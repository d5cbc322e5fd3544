import { CommonActions } from '@react-navigation/native';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { navigationRef, type RootRoutes } from '@/core/navigation';
import { telemetryLog } from '@/platform/telemetry/log';
import { store } from '@/store';
import { chosenClinicc, resetChosenClinicc } from '@/store/slices/chosenClinic';
import { App } from '../App';

jest.mock('../navigators/rootScreens', () => ({
  rootScreens: {
    Splash: mockPart('Logo'),
    Auth: mockPart('Acesse sua conta'),
    Home: mockPart('Olá, Ana'),
    FAQ: mockPart('Perguntas'),
    RateUs: MockLoadingScreen,
  },
}));
jest.mock('../navigators/ConnectionModal', () => ({ ConnectionModal: mockPart('Sem conexão') }));
jest.mock('../queue/QueueWatcher', () => ({ QueueWatcher: mockPart('Chamada') }));

const failure = 'Ops! Ocorreu um erro.';
const mockBroken = new Set<string>();

function mockPart(text: string) {
  const { Text } = require('react-native');
  return () => {
    if (mockBroken.has(text)) throw new Error(text);
    return <Text>{text}</Text>;
  };
}

const mockAnswers: string[] = [];

/** Shows an answer of the platform. The answer "broken" breaks it. */
function MockLoadingScreen() {
  const { Text } = require('react-native');
  const { usePatientAnswer } = require('@/flows/loading/usePatientAnswer');
  const { value } = usePatientAnswer({ name: 'text', request: async () => mockAnswers.shift() });
  if (value === 'broken') throw new Error(value);
  return <Text>{value}</Text>;
}

const reports = () => telemetryLog.filter(([call]) => call === 'crashes.record').map(([, , where]) => where);
const open = (name: keyof RootRoutes) =>
  act(() => navigationRef.isReady() && navigationRef.dispatch(CommonActions.navigate(name)));
const tap = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function start(broken: string) {
  mockBroken.add(broken);
  render(<App />);
  await screen.findByText(/Logo|Ops!/);
}

beforeEach(() => {
  // React also writes each failure to the console.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  telemetryLog.length = 0;
  mockBroken.clear();
  store.dispatch(chosenClinicc({ idDoPaciente: 7, paciente: { id: 7 }, clinica: { id: 1 } }, 'secret'));
});

it.each([
  ['a screen', 'Perguntas', 'FAQ', 'Perguntas'],
  ['the part above all screens', 'Sem conexão', 'App', 'Logo'],
])('retries %s after a failure, each time the patient taps', async (_, part, name, textAfterwards) => {
  await start(part);
  open('FAQ');
  await tap('Tentar novamente');
  expect(screen.getByText(failure)).toBeOnTheScreen();
  expect(reports()).toEqual([name, name]);

  mockBroken.clear();
  await tap('Tentar novamente');
  expect(screen.getByText(textAfterwards)).toBeOnTheScreen();
});

it('requests the answer again that has broken a screen', async () => {
  mockAnswers.push('broken', 'Avalie');
  await start('');
  open('RateUs');
  await screen.findByText(failure);
  await tap('Tentar novamente');
  expect(await screen.findByText('Avalie')).toBeOnTheScreen();
});

it.each([
  ['to the home screen', true, 'Olá, Ana'],
  ['to the login if nobody is signed in', false, 'Acesse sua conta'],
])('offers a way from a failed screen %s', async (_, isSignedIn, text) => {
  if (!isSignedIn) store.dispatch(resetChosenClinicc());
  await start('Perguntas');
  open('FAQ');
  await tap('Voltar');
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(failure)).toBeNull();
});

it('keeps the screens when the queue watcher fails, and starts it again on the next screen', async () => {
  await start('Chamada');
  expect(screen.getByText('Logo')).toBeOnTheScreen();
  expect(reports()).toEqual(['Queue']);

  mockBroken.clear();
  open('Home');
  expect(screen.getByText('Chamada')).toBeOnTheScreen();
});

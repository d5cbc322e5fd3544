import { act } from '@testing-library/react-native';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import type { PushData, PushMessage } from '@/platform/push/types';
import { store } from '@/store';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import WebRoom from './WebRoom';

jest.useFakeTimers();
jest.mock('@/platform/webPage', () => ({ WebPage: () => null }));

const mockNodes = new Map<string, (value: unknown) => void>();
jest.mock('@/platform/realtime', () => ({
  firebaseApp: {
    watchValue(path: string, listener: (value: unknown) => void) {
      mockNodes.set(path, listener);
      return () => {};
    },
  },
}));
let mockReceive: (message: PushMessage) => void;
jest.mock('@/platform/push', () => ({
  push: {
    watchMessages(listener: typeof mockReceive) {
      mockReceive = listener;
      return () => {};
    },
  },
}));

const immediate = 'filaAtendimento/1/imediato/7';
const scheduled = 'filaAtendimento/1/agendado/7/9';
const hear = (path: string, value: unknown) => act(() => mockNodes.get(path)?.(value));
const receive = (data: PushData) => act(() => mockReceive({ data }));
const running = { idAtendimento: 9, statusFila: 'CHAMADA ATIVA' };

beforeEach(async () => {
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  await openScreens({ Torvix: WebRoom }, { name: 'Torvix', params: { idAtendimento: 9 } });
  await wait(1000);
});

it.each<[string, () => void]>([
  [
    'its record says that it is over',
    () => {
      hear(immediate, { chamada: running });
      hear(immediate, { chamada: { ...running, statusFila: 'CHAMADA_ENCERRADA' } });
    },
  ],
  [
    'its record is gone',
    () => {
      hear(immediate, { chamada: running });
      hear(immediate, null);
    },
  ],
  ['a message tells of its end', () => receive({ chamadaEncerrada: 'true', idAtendimento: '9' })],
  ['a message tells of an end, and names none', () => receive({ chamadaEncerrada: 'true' })],
])('the room closes once %s, for nothing else leads out of it', async (_, happens) => {
  store.dispatch(setAcceptedEntry({ status: 'AGUARDANDO_ATENDIMENTO' }));
  happens();
  await wait(0);
  expect(inFront()[0]).toBe('RateUs');
  // Otherwise, the queue would take the patient away from the rating.
  expect(selectIsWaiting(store.getState())).toBe(false);
});

it.each<[string, boolean, () => void]>([
  [
    'closes when its record was cleared away before she came in',
    true,
    () => {
      hear(scheduled, null);
      hear(immediate, { chamada: { ...running, idAtendimento: 10 } });
    },
  ],
  ['stays while only one of two places has answered', false, () => hear(scheduled, null)],
  [
    'stays when its record is written late',
    false,
    () => {
      hear(immediate, null);
      hear(scheduled, null);
      hear(immediate, { chamada: running });
    },
  ],
  ['stays when another call ends', false, () => receive({ chamadaEncerrada: 'true', idAtendimento: '10' })],
])('the room %s', async (_, isOver, happens) => {
  happens();
  await wait(19_000);
  expect(inFront()[0]).toBe('Torvix');
  await wait(1000);
  expect(inFront()[0]).toBe(isOver ? 'RateUs' : 'Torvix');
});

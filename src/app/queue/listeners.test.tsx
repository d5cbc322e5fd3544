import { render } from '@testing-library/react-native';
import { cancelAppointment } from '@/flows/cancellation/cancelAppointment';
import { store } from '@/store';
import { signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { type MfaData, mfa } from '@/store/slices/mfa';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { RealtimeListeners } from './listeners';

jest.mock('@/platform/realtime', () => ({
  firebaseApp: {
    watchValue(path: string, listener: (value: unknown) => void) {
      mockWatches.set(path, listener);
      listener(mockDatabase[path] ?? null);
      return () => mockWatches.delete(path);
    },
  },
}));
jest.useFakeTimers();

const mockWatches = new Map<string, (value: unknown) => void>();
let mockDatabase: Record<string, unknown> = {};

const choose = (patientId: number, clinicId?: number) =>
  store.dispatch(
    chosenClinicc({ paciente: { id: patientId }, clinica: { id: clinicId } }, `token ${patientId}`),
  );
const setSecondFactor = (data: MfaData) => store.dispatch(mfa(data));
const advance = (ms: number) => jest.advanceTimersByTime(ms);
const pathsOf = (clinicId: number, patientId: number) => [
  `filaAtendimento/${clinicId}/imediato/${patientId}`,
  `filaAtendimento/${clinicId}/agendado/${patientId}`,
  `anexos/${clinicId}/${patientId}`,
];
const storedValues = () => {
  const state = store.getState();
  return {
    immediate: state.firebaseImediateAppointments.firebaseImediateAppointments,
    scheduled: state.firebaseScheduleAppointments.firebaseScheduleAppointments,
    attachments: state.attachmentNotification.listener.qtdAttachments,
  };
};
const nothing = { immediate: null, scheduled: null, attachments: 0 };

beforeEach(() => {
  mockDatabase = {
    'filaAtendimento/1/imediato/7': { filaAtendimento: { status: 'AGUARDANDO' }, chamada: { idChamada: 3 } },
    'filaAtendimento/1/agendado/7': { 12: { chamada: { idChamada: 12 } }, 9: { chamada: { idChamada: 9 } } },
    'anexos/1/7': {
      12: { a: { nomeProfissional: 'Marcos', dataHoraAtendimento: '02/01/2027 10:00:00' } },
      9: { a: { nomeProfissional: 'Helena', dataHoraAtendimento: '01/01/2027 10:00:00' } },
    },
  };
  store.dispatch(signOut());
  render(<RealtimeListeners />);
});

it('mirrors the nodes of the patient in use, in the order of the database', () => {
  choose(7, 1);
  setSecondFactor({ mfaActive: false });
  advance(4999);
  expect(mockWatches.size).toBe(0);
  advance(1);

  expect([...mockWatches.keys()]).toEqual(pathsOf(1, 7));
  expect(storedValues().immediate?.map(([key]) => key)).toEqual(['chamada', 'filaAtendimento']);
  expect(storedValues().scheduled?.map(([key]) => key)).toEqual(['9', '12']);
  expect(store.getState().attachmentNotification.listener).toEqual({
    qtdAttachments: 2,
    attendanceId: '9',
    nomeProfissional: 'Helena',
    dataHoraAtendimento: '01/01/2027 10:00:00',
  });

  const onStoreChange = jest.fn();
  const stop = store.subscribe(onStoreChange);
  for (const [path, listener] of mockWatches) listener(structuredClone(mockDatabase[path]));
  expect(onStoreChange).not.toHaveBeenCalled();
  for (const listener of mockWatches.values()) listener(null);
  expect(storedValues()).toEqual(nothing);
  stop();
});

it('ignores a cancelled place in the queue, but not the next one', async () => {
  choose(7, 1);
  setSecondFactor({ mfaActive: false });
  advance(5000);
  fakePlatform({ 'GET P/atendimento/cancelar/imediato/90/2?_=0': ok() });
  jest.setSystemTime(0);
  await cancelAppointment({ idProtocol: 90 }, { value: 2, label: 'Foi engano', key: '' }, 0);
  advance(0);
  const reportPlace = (idProtocolo: number) =>
    mockWatches.get('filaAtendimento/1/imediato/7')?.({
      filaAtendimento: { status: 'AGUARDANDO_ATENDIMENTO', posicaoFila: 1, idProtocolo },
    });
  reportPlace(90);
  expect(storedValues().immediate).toBeNull();
  reportPlace(91);
  expect(storedValues().immediate).toHaveLength(1);
});

it.each<[string, () => void]>([
  ['a sign-out', () => store.dispatch(signOut())],
  ['a change of patient', () => choose(8, 1)],
  ['a change of clinic', () => choose(7, 2)],
])('ends all subscriptions at once after %s', (_, change) => {
  choose(7, 1);
  setSecondFactor({ mfaActive: false });
  advance(5000);
  expect(storedValues()).not.toEqual(nothing);

  change();

  expect(mockWatches.size).toBe(0);
  expect(storedValues()).toEqual(nothing);
});

it('subscribes only for the last patient chosen, after the full delay', () => {
  setSecondFactor({ mfaActive: false });
  choose(7, 1);
  advance(3000);
  choose(8, 1);
  setSecondFactor({ mfaActive: false });
  advance(4999);
  expect(mockWatches.size).toBe(0);
  advance(1);
  expect([...mockWatches.keys()]).toEqual(pathsOf(1, 8));
});

it.each<[string, () => void]>([
  [
    'before the clinic has decided whether it requires a code',
    () => setSecondFactor({ mfaActive: undefined }),
  ],
  [
    'before the patient has typed the code',
    () => setSecondFactor({ mfaActive: true, userAuthenticated: false }),
  ],
  [
    "before another patient's clinic has decided on the code",
    () => {
      setSecondFactor({ mfaActive: false });
      choose(8, 2);
    },
  ],
  [
    'if the code is requested meanwhile',
    () => {
      setSecondFactor({ mfaActive: false });
      advance(1000);
      setSecondFactor({ mfaActive: true, userAuthenticated: false });
    },
  ],
  [
    'without a clinic',
    () => {
      choose(7);
      setSecondFactor({ mfaActive: false });
    },
  ],
])('does not subscribe %s', (_, happens) => {
  choose(7, 1);
  happens();
  advance(20_000);
  expect(mockWatches.size).toBe(0);
});

it('subscribes for a patient who has typed the code', () => {
  choose(7, 1);
  setSecondFactor({ mfaActive: true, userAuthenticated: true });
  advance(5000);
  expect(mockWatches.size).toBe(3);
});

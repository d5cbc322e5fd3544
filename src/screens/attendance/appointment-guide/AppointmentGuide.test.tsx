import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ImmediateQueueList } from '@/core/api/types';
import { tabNames } from '@/core/navigation';
import { selectIsWaiting } from '@/flows/queue/isWaiting';
import { store } from '@/store';
import { setAcceptedEntry } from '@/store/slices/acceptedEntry';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { setFirebaseScheduleAppointments } from '@/store/slices/firebaseScheduleAppointments';
import { fakePlatform } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import AppointmentGuide from './AppointmentGuide';

jest.mock('@/platform/realtime', () => ({
  firebaseApp: { watchValue: (_: string, listener: (value: unknown) => void) => listener(true) },
}));
jest.useFakeTimers();

const open = (params = {}) =>
  openScreens({ AppointmentGuide }, { name: 'BottomTabs' }, { name: 'AppointmentGuide', params });
const updateQueue = (list: ImmediateQueueList | null) =>
  act(() => void store.dispatch(setFirebaseImediateAppointments(list)));
const isOver = () => screen.queryByText('Esta consulta não está mais em espera') !== null;

beforeEach(() => fakePlatform({}));

it('shows that the consultation is over when the professional has called and hung up meanwhile', async () => {
  updateQueue([['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO' }]]);
  await open();
  // This ended call may belong to the patient's previous consultation, so it does not count.
  updateQueue([['chamada', { statusFila: 'CHAMADA_ENCERRADA' }]]);
  await wait(5000);
  expect(isOver()).toBe(false);
  updateQueue(null);
  await wait(3000);
  expect(isOver()).toBe(true);
});

it('allows the cancellation before the database reports the queue entry, and gives up after a minute', async () => {
  updateQueue(null);
  store.dispatch(setAcceptedEntry({ status: 'AGUARDANDO_ATENDIMENTO', idProtocolo: 90 }));
  await open();
  expect(screen.getByRole('button', { name: 'Cancelar consulta' })).toBeVisible();
  await wait(60_000);
  await wait(3000);
  expect(isOver()).toBe(true);
  expect(selectIsWaiting(store.getState())).toBe(false);
});

it('leads to the appointments when the professional has moved this one', async () => {
  const status = 'ATENDIMENTO_REAGENDADO_PELO_MEDICO';
  store.dispatch(setFirebaseScheduleAppointments([['15', { filaAtendimento: { status } }]]));
  await open({ way: 'waitingRoomScheduled', idAttendance: '15' });
  await wait(4000);
  fireEvent.press(screen.getByRole('button', { name: 'Ir para Consultas' }));
  expect(inFront()).toEqual(['BottomTabs', { screen: tabNames.appointments() }]);
});

it.each([
  ['opens the waiting room', [], 'WaitingRoom'],
  ['stays open if the patient decides to cancel', ['Cancelar consulta'], 'AppointmentGuide'],
])('after the last tip, %s', async (_, taps, name) => {
  updateQueue([['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO' }]]);
  await open();
  const firstTip = screen.getByText('Otimize sua conexão');
  fireEvent(firstTip, 'layout', { nativeEvent: { layout: { width: 360 } } });
  fireEvent.scroll(firstTip, { nativeEvent: { contentOffset: { x: 3 * 360 } } });
  for (const tap of ['Continuar', ...taps]) {
    fireEvent.press(screen.getByRole('button', { name: tap }));
    await wait(500);
  }
  await wait(2000);
  expect(inFront()[0]).toBe(name);
});

import { act, render, screen, userEvent } from '@testing-library/react-native';
import type { ScheduledQueueList } from '@/core/api/types';
import { navigate } from '@/core/navigation';
import { SlideNotificationModal } from './SlideNotificationModal';

jest.useFakeTimers();
jest.mock('@/core/navigation', () => ({ navigate: jest.fn() }));

const atendance: ScheduledQueueList = [
  ['77', { filaAtendimento: { nomeProfissional: 'ana souza', idTipoProfissional: 'MEDICO' } }],
];
const notice = (
  visible: boolean,
  routeName: 'AppointmentGuide' | null = 'AppointmentGuide',
  list = atendance,
) => (
  <SlideNotificationModal
    atendimentoIniciadoStatus
    visible={visible}
    atendance={list}
    routeName={routeName}
    text="Estamos te direcionando para a sala de espera."
  />
);
const later = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => jest.clearAllMocks());

it('names the professional and opens the consultation after four seconds', () => {
  render(notice(true));
  expect(screen.getByText('Sua consulta com Ana Souza está quase começando')).toBeOnTheScreen();

  later(3999);
  expect(navigate).not.toHaveBeenCalled();
  later(10_000);
  expect(navigate).toHaveBeenCalledTimes(1);
  expect(navigate).toHaveBeenCalledWith(
    'AppointmentGuide',
    expect.objectContaining({
      idAttendance: '77',
      professionalTypeLabel: 'Médico(a)',
      way: 'waitingRoomScheduled',
    }),
  );
  expect(screen.queryByText(/Sua consulta/)).toBeNull();
});

it('skips the guide if the professional is already in the call', () => {
  const { rerender } = render(notice(true));
  later(3000);
  rerender(notice(true, undefined, [['77', { chamada: { statusFila: 'CHAMADA_INICIADA' } }]]));
  later(1000);
  expect(navigate).toHaveBeenCalledWith('Home', {
    screen: 'WaitingRoomScheduled',
    params: expect.objectContaining({ idAttendance: '77', professionalName: 'ana souza' }),
  });
});

it('opens nothing after it was hidden, and waits the full time when it shows again', () => {
  const { rerender } = render(notice(true));
  later(3000);
  rerender(notice(false));
  later(10_000);
  expect(navigate).not.toHaveBeenCalled();

  rerender(notice(true));
  later(3999);
  expect(navigate).not.toHaveBeenCalled();
  later(1);
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('closes and stays on the screen if there is no route', () => {
  render(notice(true, null));
  later(5000);
  expect(navigate).not.toHaveBeenCalled();
  expect(screen.queryByText(/Sua consulta/)).toBeNull();
});

it('calls `onPress2` from the button with `titleButton1`, and `onPress1` from the other', async () => {
  const [close, allow] = [jest.fn(), jest.fn()];
  render(
    <SlideNotificationModal
      visible
      titleButton1="Permitir"
      onPress2={allow}
      titleButton2="Agora não"
      onPress1={close}
    />,
  );

  later(600);
  await userEvent.press(screen.getByRole('button', { name: 'Permitir' }));
  expect(allow).toHaveBeenCalledTimes(1);
  await userEvent.press(screen.getByRole('button', { name: 'Agora não' }));
  expect(close).toHaveBeenCalledTimes(1);
});

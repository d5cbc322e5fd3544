import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import {
  storeAttendanceDataReschedule,
  storeRescheduleAppointmentTokenRescheduled,
} from '@/store/slices/rescheduledCallTest';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import { ScheduledCallTestResultModal } from './ScheduledCallTestResultModal';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers({ now: 0 });

const CallTest = () => (
  <ScheduledCallTestResultModal
    isVisible
    closeModal={() => {}}
    connection="instable"
    camera="active"
    microphone="active"
  />
);

it('confirms the cancellation to a patient who has left the screen before the answer, and reloads the lists', async () => {
  let answer = () => {};
  const platform = fakePlatform({
    'GET P/atendimento/cancelar/token/77?_=0': () =>
      new Promise((resolve) => {
        answer = () => resolve(ok());
      }),
  });
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
  store.dispatch(storeAttendanceDataReschedule({ hasPreference: false }));
  store.dispatch(storeRescheduleAppointmentTokenRescheduled('77'));
  await openScreens({ CallTest }, { name: 'BottomTabs' }, { name: 'CallTest' });

  jest.setSystemTime(0);
  fireEvent.press(screen.getByText('Reagendar'));
  act(() => navigationRef.goBack());
  act(answer);
  await wait(0);

  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ title: 'Consulta cancelada' }));
  expect(inFront()[0]).toBe('BottomTabs');
  expect(platform.log().slice(1)).toEqual([
    'GET P/atendimento/listar/proximos ana',
    'GET P/atendimento/listar/cancelados ana',
  ]);
});

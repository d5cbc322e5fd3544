import { screen } from '@testing-library/react-native';
import { setClockDelay } from '@/platform/realtime/platformTime';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setFirebaseScheduleAppointments } from '@/store/slices/firebaseScheduleAppointments';
import { fakePlatform, ok } from '../../../../../test/fakePlatform';
import { openScreens, wait } from '../../../../../test/openScreens';
import WaitingRoomScheduled from './WaitingRoomScheduled';

jest.useFakeTimers();
const mockKeepAwake = jest.fn(() => null);
jest.mock('../room/KeepScreenAwake', () => ({ KeepScreenAwake: () => mockKeepAwake() }));
jest.mock('@/platform/realtime', () => ({ firebaseApp: { watchValue: () => () => {} } }));

it('shows files that the patient has sent before the day of the appointment', async () => {
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  const anexosPaciente = [{ codigoAnexo: 3, legenda: 'Hemograma', extensaoArquivo: 'pdf' }];
  fakePlatform({ 'GET P/atendimento/detalhar/9': ok({ anexosPaciente }) });
  await openScreens(
    { WaitingRoomScheduled },
    { name: 'WaitingRoomScheduled', params: { idAttendance: '9' } },
  );
  await wait(1000);
  expect(screen.getByText(/Hemograma/)).toBeVisible();
});

it('keeps the screen on when it is time for the appointment, even if the clock of the phone is wrong', async () => {
  jest.setSystemTime(new Date('2027-03-02T17:55:00-03:00'));
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  const filaAtendimento = { dataHoraAgendada: '02/03/2027 15:00:00' };
  store.dispatch(setFirebaseScheduleAppointments([['9', { filaAtendimento }]]));
  fakePlatform({});
  await openScreens(
    { WaitingRoomScheduled },
    { name: 'WaitingRoomScheduled', params: { idAttendance: '9' } },
  );
  await wait(1000);
  expect(mockKeepAwake).not.toHaveBeenCalled();
  setClockDelay(-3 * 60 * 60 * 1000);
  await wait(1000);
  expect(mockKeepAwake).toHaveBeenCalled();
  setClockDelay(0);
});

import { screen } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../../../test/fakePlatform';
import { openScreens, wait } from '../../../../../test/openScreens';
import WaitingRoomScheduled from './WaitingRoomScheduled';

jest.useFakeTimers();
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

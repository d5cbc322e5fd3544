import { screen } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fakePlatform, ok } from '../../../../test/fakePlatform';
import { openScreens } from '../../../../test/openScreens';
import { AppointmentCarousel } from './AppointmentCarousel';

jest.mock('@/platform/realtime', () => ({
  firebaseApp: {
    watchValue(path: string, listener: (value: unknown) => void) {
      listener(path === 'filaAtendimento/1/agendado/7' ? { 15: { filaAtendimento: {} } } : null);
      return () => {};
    },
  },
}));

it('shows what the queue of the day knows, without the pause that the rest of the queue waits for', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-02T12:00:00-03:00') });
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  const at = (idAtendimento: number, dataAtendimentoFmt: string, nomeProfissional: string) => ({
    idAtendimento,
    dataAtendimentoFmt,
    nomeProfissional,
  });
  fakePlatform({
    'GET P/atendimento/listar/proximos': ok([
      at(15, '02/03/2027 15:00', 'Helena Prado'),
      at(16, '02/03/2027 16:00', 'Renato Dias'),
    ]),
  });
  await openScreens({ BottomTabs: AppointmentCarousel }, { name: 'BottomTabs' });

  expect(screen.getByText('Helena Prado')).toBeOnTheScreen();
  expect(screen.queryByText('Renato Dias')).toBeNull();
});

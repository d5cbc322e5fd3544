import { act, fireEvent, screen } from '@testing-library/react-native';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { fakePlatform } from '../../../test/fakePlatform';
import { openScreens, wait } from '../../../test/openScreens';
import { QueueWatcher } from './QueueWatcher';

jest.useFakeTimers();
jest.mock('@/platform/appState', () => ({ currentAppState: () => 'active', watchAppState: () => () => {} }));

it('a professional who calls a second time is announced anew', async () => {
  store.dispatch(chosenClinicc({ paciente: { id: 7 }, clinica: { id: 1 } }, 'ana'));
  fakePlatform({});
  await openScreens({ BottomTabs: () => <QueueWatcher route="BottomTabs" /> }, { name: 'BottomTabs' });
  const ring = async (tokenChamada: string) => {
    const call = {
      idAtendimento: 9,
      tokenChamada,
      statusFila: 'CHAMADA ATIVA',
      nomeProfissional: 'Helena Prado',
    };
    act(() => void store.dispatch(setFirebaseImediateAppointments([['chamada', call]])));
    await wait(1000);
  };
  const notice = () => screen.queryByRole('heading', { name: /^Helena Prado/ });

  await ring('first');
  fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await wait(1000);
  expect(notice()).toBeNull();
  await ring('second');
  expect(notice()).toBeVisible();
});

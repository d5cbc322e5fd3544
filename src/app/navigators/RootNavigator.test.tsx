import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { telemetryLog } from '@/platform/telemetry/log';
import { store } from '@/store';
import { signOut } from '@/store/slices/auth';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { modalConnectionIn } from '@/store/slices/modalConnection';
import { RootNavigator } from './RootNavigator';

jest.useFakeTimers();
jest.mock('./RootStack', () => ({ RootStack: () => null }));

const renderNavigator = () =>
  render(<RootNavigator />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });

it('identifies the patient in use to the product tours until the sign-out', () => {
  renderNavigator();
  act(() => {
    store.dispatch(
      chosenClinicc(
        { idDoPaciente: 7, paciente: { id: 7, nome: 'Ana Prado' }, clinica: { id: 1, nome: 'Norte' } },
        'secret',
      ),
    );
  });
  act(() => void store.dispatch(signOut()));

  expect(telemetryLog.filter(([call]) => /declare|identify/.test(call))).toEqual([
    ['tours.declareAnonymous'],
    [
      'tours.identify',
      '7',
      {
        patientId: '7',
        patientName: 'Ana Prado',
        patientSocialName: '',
        clinicId: '1',
        clinicName: 'Norte',
      },
    ],
    ['tours.declareAnonymous'],
  ]);
});

it('shows on any screen that the next step needs a connection, until the patient closes the message', async () => {
  renderNavigator();
  act(() => void store.dispatch(modalConnectionIn()));
  expect(screen.getByText('Você precisa estar conectado para prosseguir')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(500));
  await userEvent.press(screen.getByRole('button', { name: 'Ok' }));
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('Você precisa estar conectado para prosseguir')).toBeNull();
});

import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation';
import { store } from '@/store';
import { sessionEnded, signInSuccess } from '@/store/slices/auth';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { useSessionEnd } from './useSessionEnd';

const showScreen = (name: string) =>
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ routes: [{ name, key: name }] } as ReturnType<typeof navigationRef.getRootState>);

const reportStatus = (status: string) =>
  act(() => void store.dispatch(setFirebaseImediateAppointments([['filaAtendimento', { status }]])));

it('opens the login once, with the reason, but not during a ringing call or a consultation', () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const reset = jest.spyOn(navigationRef, 'reset').mockImplementation(() => {});
  store.dispatch(signInSuccess({ token: 'ana', user: {}, multiUserLength: 1, multiUser: [] }));
  showScreen('CallManager');
  const { rerender } = renderHook(useSessionEnd, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

  act(() => void store.dispatch(sessionEnded({ msg: 'Sua sessão expirou.' })));
  expect(reset).not.toHaveBeenCalled();

  showScreen('Torvix');
  rerender({});
  expect(reset).not.toHaveBeenCalled();
  expect(store.getState().auth.signed).toBe(true);

  reportStatus('ATENDIMENTO_INICIADO');
  showScreen('Home');
  rerender({});
  expect(reset).not.toHaveBeenCalled();

  reportStatus('ATENDIMENTO_CONCLUIDO');
  rerender({});

  expect(reset).toHaveBeenCalledTimes(1);
  expect(store.getState()).toMatchObject({
    auth: { signed: false, msg: 'Sua sessão expirou.' },
    modal: { modal: true },
  });
});

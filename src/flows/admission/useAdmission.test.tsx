import { act, renderHook } from '@testing-library/react-native';
import { passGate } from '@/flows/gate/sessionGate';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc, selectPatientId } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { fakePlatform, ok } from '../../../test/fakePlatform';
import { useAdmission } from './useAdmission';

it('cancels a change of profile when the patient accepts a call', async () => {
  const [mother, daughter] = [7, 8].map((id) => ({ token: `${id}`, usuario: { paciente: { id } } }));
  store.dispatch(signOut());
  store.dispatch(
    signInSuccess({ token: '7', user: {}, multiUserLength: 2, multiUser: [mother, daughter] as never }),
  );
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, '7'));
  fakePlatform({
    'GET P/usuario/validar-token': ok({ idDoPaciente: 8 }),
    'GET P/usuario/termo-aceito': ok(true),
  });

  const entering = passGate({ entry: daughter }, 'profileChoice');
  const enterCall = jest.fn(() => true);
  const { result } = renderHook(() => useAdmission(1, enterCall));
  await act(result.current.accept);

  expect(enterCall).toHaveBeenCalled();
  expect(await entering).toEqual({ kind: 'overtaken' });
  expect(selectPatientId(store.getState())).toBe(7);
});

it('opens the call that the professional has started last while the first one was being checked', async () => {
  store.dispatch(chosenClinicc({ idDoPaciente: 7 }, '7'));
  store.dispatch(storeClinicConfig({ idClinica: 1, flagLiberarChamadaPorTokenAutorizacaoExterno: true }));
  let answer = () => {};
  fakePlatform({
    'GET R/integration/app-empresa-externa/elegibilidade/atendimento/9/token': () =>
      new Promise((resolve) => {
        answer = () => resolve(ok(true));
      }),
  });
  const entered: string[] = [];
  const { result, rerender } = renderHook(
    ({ call }: { call: string }) => useAdmission(9, () => entered.push(call) > 0),
    { initialProps: { call: 'first' } },
  );
  act(() => void result.current.accept());
  rerender({ call: 'second' });
  await act(async () => answer());
  expect(entered).toEqual(['second']);
});

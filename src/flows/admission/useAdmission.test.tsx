import { act, renderHook } from '@testing-library/react-native';
import { passGate } from '@/flows/gate/sessionGate';
import { store } from '@/store';
import { signInSuccess, signOut } from '@/store/slices/auth';
import { chosenClinicc, selectPatientId } from '@/store/slices/chosenClinic';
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

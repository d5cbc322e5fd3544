import { act, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { showAlert } from '@/platform/alert';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { storeClinicConfig } from '@/store/slices/clinicConfig';
import { storeTriageAttendanceData, storeTriagePaymentData } from '@/store/slices/triage';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import ConfirmationAttendance from './ConfirmationAttendance';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.useFakeTimers();

const entry = 'POST P/atendimento/novo/imediato';
const open = (params: object) =>
  openScreens({ ConfirmationAttendance }, { name: 'BottomTabs' }, { name: 'ConfirmationAttendance', params });
const press = async (name: string) => {
  await userEvent.press(screen.getByRole('button', { name }));
  await wait(0);
};
const confirm = () => press('Confirmar');

beforeEach(() => {
  jest.mocked(showAlert).mockClear();
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
  store.dispatch(storeClinicConfig({ flagPermiteConsultaParticular: true }));
  store.dispatch(storeTriageAttendanceData({ professionalTypeId: 'MEDICO' }));
  store.dispatch(storeTriagePaymentData({ id: 5 }));
});

it.each([
  ['with card and coupon after the checkout', { fromTriage: true, cupomDesconto: 'VERAO' }, 5, 'VERAO'],
  [
    'without card and coupon if the health plan pays',
    { fromTriage: true, hasPaymentHybridClinic: false },
    undefined,
    undefined,
  ],
])('enters the queue %s', async (_, params, cardId, coupon) => {
  const platform = fakePlatform({ [entry]: ok(90) });
  await open(params);
  await confirm();
  const body = platform.sent[0]?.body as { pagamento?: { idCartao?: number }; cupomDesconto?: string };
  expect([body.pagamento?.idCartao, body.cupomDesconto]).toEqual([cardId, coupon]);
});

it('enters the queue only once, and the way back leads home without a question', async () => {
  const platform = fakePlatform({ [entry]: ok(90) });
  await open({ fromTriage: true, hasPaymentHybridClinic: false });
  await confirm();
  await confirm();
  expect(platform.sent).toHaveLength(1);
  await press('Voltar');
  expect(inFront()[0]).toBe('BottomTabs');
});

it('shows the reason of a refusal, and the patient can try again', async () => {
  const platform = fakePlatform({ [entry]: [refuse(400, 'Você já está na fila.'), ok(90)] });
  await open({ hasPaymentHybridClinic: false });
  await confirm();
  expect(showAlert).toHaveBeenCalledWith({ title: 'Erro', message: 'Você já está na fila.' });
  await confirm();
  expect(platform.sent).toHaveLength(2);
});

it("ignores the system's back button, and asks before the arrow discards the triage", async () => {
  fakePlatform({});
  await open({ fromTriage: true });
  act(() => navigationRef.goBack());
  expect(inFront()[0]).toBe('ConfirmationAttendance');
  await press('Voltar');
  await wait(700);
  await press('Sair da triagem');
  expect(inFront()[0]).toBe('ConfirmationAttendance');
  await wait(600);
  expect(inFront()[0]).toBe('BottomTabs');
  expect(store.getState().triage.attendanceData).toEqual({});
});

it.each([
  ['the arrow', () => press('Voltar')],
  ["the system's back button", () => act(() => navigationRef.goBack())],
])('returns to the checkout and keeps the triage after a refused payment, by %s', async (_, goBack) => {
  fakePlatform({ [entry]: refuse(400, 'Cartão recusado.') });
  const params = { fromTriage: true };
  await openScreens(
    { ConfirmationAttendance },
    { name: 'TriagePayment' },
    { name: 'ConfirmationAttendance', params },
  );
  await confirm();
  expect(jest.mocked(showAlert).mock.calls).toEqual([[{ title: 'Erro', message: 'Cartão recusado.' }]]);
  await goBack();
  expect(inFront()[0]).toBe('TriagePayment');
  expect(store.getState().triage.attendanceData).toEqual({ professionalTypeId: 'MEDICO' });
});

import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { navigationRef } from '@/core/navigation';
import { nextConsultation, shareFile } from '@/flows/consultation-files/consultationFiles';
import { showAlert } from '@/platform/alert';
import { checkPermission } from '@/platform/permissions';
import { store } from '@/store';
import { clearAttachments } from '@/store/slices/attachments';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { fromMagicLinks } from '@/store/slices/fromMagicLinks';
import { storeMedicine } from '@/store/slices/medicines';
import { storeCheckedSimptoms, storeCheckedStrongSimptoms } from '@/store/slices/simptoms';
import { storeUserDetails } from '@/store/slices/userDetails';
import { fakePlatform, ok, refuse } from '../../../../test/fakePlatform';
import { inFront, openScreens, wait } from '../../../../test/openScreens';
import AttendanceAttachment from './AttendanceAttachment';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn() }));
jest.mock('@/platform/pickers', () => ({ pickers: { readFile: async () => 'YQ==' } }));
jest.useFakeTimers();

const campaign = 'POST R/campanha/verificar';
const entry = 'POST P/atendimento/novo/imediato';
const upload = 'POST P/atendimento/upload/anexo/fila/90';
const phone = 'POST R/paciente/alterar/contatos';
const isLimit = (route: string) => route.startsWith('GET P/atendimento/possui-limite');

const today = '23-12-2026';
const limit = `GET P/atendimento/possui-limite?dataAgendamento=${today}&tipoProfissional=MEDICO&modoAtendimento=IMEDIATO`;
const clinic = (takesPayment: boolean) => ({
  'GET P/clinica/configuracoes/': ok({ flagPermiteConsultaParticular: takesPayment }),
});
const covered = {
  ...clinic(true),
  [campaign]: ok({ consultaGratis: false }),
  [limit]: ok(true),
  [entry]: ok(90),
};

const paymentData = { professionalTypeId: 'MEDICO', professionalTypeLabel: 'Médico(a)', cnu: { id: 3 } };
const open = (params = {}) =>
  openScreens(
    { AttendanceAttachment },
    { name: 'BottomTabs' },
    { name: 'AttendanceAttachment', params: { paymentData, ...params } },
  );
const press = async (name: string) => {
  await userEvent.press(screen.getByRole('button', { name }));
  await wait(700);
};
const submitWithoutFiles = () => press('Não tenho arquivos');

let patient = 0;
beforeEach(() => {
  jest.setSystemTime(new Date(2026, 11, 23, 10));
  jest.mocked(showAlert).mockClear();
  jest.mocked(checkPermission).mockResolvedValue('granted');
  patient += 1;
  store.dispatch(
    chosenClinicc({ idDoPaciente: patient, nome: 'Ana Souza', paciente: { id: patient } }, 'ana'),
  );
  store.dispatch(storeUserDetails({ telefoneCelular: '(11) 98888-7777' }));
  store.dispatch(fromMagicLinks(false));
  store.dispatch(clearAttachments());
});

it('sends all answers once after a double tap, then opens the guide', async () => {
  const platform = fakePlatform({ ...covered, [upload]: [ok(), refuse(400)] });
  store.dispatch(
    storeCheckedSimptoms([
      { id: 1, descricao: 'Tosse' },
      { id: 2, descricao: 'Febre' },
    ]),
  );
  store.dispatch(storeCheckedStrongSimptoms([{ id: 2, descricao: 'Febre' }]));
  store.dispatch(storeMedicine({ idMedicamento: 504 }));
  for (const name of ['Exame', 'Foto']) {
    shareFile(nextConsultation, { idAnexo: name, legenda: name, uri: `file:///${name}` });
  }
  await open();
  expect(platform.sent.map(({ route }) => route)).not.toContain(upload);

  const button = screen.getByRole('button', { name: 'Continuar' });
  fireEvent.press(button);
  fireEvent.press(button);
  await wait(700);
  const entries = platform.sent.filter(({ route }) => route === entry);
  expect(entries.map(({ body }) => body)).toEqual([
    {
      loginMetricas: 'APP',
      origemAtendimentoMetricas: 'FILA_APP',
      tipoProfissional: 'MEDICO',
      sintomas: ['Tosse', 'Febre'],
      sintomasEvidentes: ['Febre'],
      medicamentos: [504],
      cartaoConvenio: { id: 3 },
    },
  ]);
  expect(inFront()).toEqual(['AppointmentGuide', expect.objectContaining({ way: 'waitingRoom' })]);
  expect(platform.sent.filter(({ route }) => route === upload)).toHaveLength(2);
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringMatching(/^Foto: /) }),
  );
  expect(store.getState().medicines.includedMedicines).toEqual([]);
});

it.each([
  [
    'offers the checkout when the covered limit is used up and the clinic takes payment',
    ok(false),
    true,
    'AttendanceAttachment',
  ],
  [
    'enters the queue when the covered limit is used up and the clinic takes no payment',
    ok(false),
    false,
    'AppointmentGuide',
  ],
  [
    'opens the checkout without cover when the clinic takes payment',
    { httpStatus: 204, body: '' },
    true,
    'TriagePayment',
  ],
  [
    'enters the queue without cover when the clinic takes no payment',
    { httpStatus: 204, body: '' },
    false,
    'AppointmentGuide',
  ],
])('%s', async (_, answer, takesPayment, screenInFront) => {
  fakePlatform({ ...covered, ...clinic(takesPayment), [limit]: answer });
  await open();
  await submitWithoutFiles();
  expect(inFront()[0]).toBe(screenInFront);
  if (screenInFront !== 'AttendanceAttachment') return;
  await press('Sim');
  expect(inFront()[0]).toBe('TriagePayment');
  expect(store.getState().triage.attendanceData).toMatchObject(paymentData);
});

it('asks for a missing phone number first, and then skips the campaign check', async () => {
  const platform = fakePlatform({
    ...covered,
    [phone]: ok(),
    [`GET R/paciente/detalhar/${patient + 1}`]: ok({ telefoneCelular: '11988887777' }),
  });
  store.dispatch(storeUserDetails({ telefoneCelular: '' }));
  await open();
  await submitWithoutFiles();
  await userEvent.type(screen.getByLabelText('Celular'), '1198888');
  await press('Ok');
  expect(screen.getByText('Telefone inválido')).toBeOnTheScreen();
  await userEvent.type(screen.getByLabelText('Celular'), '7777');
  await press('Ok');
  expect(platform.sent.find(({ route }) => route === phone)?.body).toEqual({ celular: '11988887777' });
  expect(platform.sent.map(({ route }) => route)).not.toContain(campaign);
  expect(inFront()[0]).toBe('AppointmentGuide');
});

it('a free consultation needs neither a card nor the health plan', async () => {
  const platform = fakePlatform({ ...covered, [campaign]: ok({ consultaGratis: true }) });
  store.dispatch(fromMagicLinks(true));
  await open();
  await submitWithoutFiles();
  await press('Agora não');
  await submitWithoutFiles();
  await press('Confirmar');
  await wait(700);
  expect(platform.sent.some(({ route }) => isLimit(route))).toBe(false);
  expect(platform.sent.find(({ route }) => route === entry)?.body).toMatchObject({
    loginMetricas: 'LOGIN_MAGICO_APP',
    cartaoConvenio: {},
  });
});

it('explains missing permissions before the system asks, and continues whatever the patient answers', async () => {
  const platform = fakePlatform(covered);
  jest
    .mocked(checkPermission)
    .mockImplementation(async (name) => (name === 'microphone' ? 'denied' : 'granted'));
  await open();
  await submitWithoutFiles();
  expect(inFront()).toEqual(['Access', { way: 'PermissionsImmediate', paymentData }]);
  act(() => {
    const params = { paymentData, isAsked: true };
    navigationRef.navigate('Home', { screen: 'AttendanceAttachment', params });
  });
  await wait(700);
  expect(platform.sent.filter(({ route }) => route === entry)).toHaveLength(1);
});

it('a refusal leads to the home screen, a lost connection allows a retry', async () => {
  fakePlatform({ ...covered, [entry]: ['offline', refuse(400, 'Você já está na fila.')] });
  await open();
  const lastMessage = async () => {
    await submitWithoutFiles();
    // After a lost answer, the app waits for the realtime queue, which may report that the patient is in it.
    await wait(8000);
    return jest.mocked(showAlert).mock.lastCall?.[0];
  };
  expect((await lastMessage())?.message).toMatch(/^Ainda não sabemos/);
  expect(inFront()[0]).toBe('AttendanceAttachment');
  const refusal = await lastMessage();
  expect(refusal?.message).toBe('Você já está na fila.');
  act(() => refusal?.buttons?.[0]?.onPress?.());
  expect(inFront()[0]).toBe('BottomTabs');
});

describe('when the patient goes back', () => {
  const goBack = () => act(() => navigationRef.goBack());

  it('shows no message about a check that fails later', async () => {
    fakePlatform({
      ...covered,
      [campaign]: () => new Promise((answer) => setTimeout(answer, 5000, 'offline')),
    });
    await open();
    await submitWithoutFiles();
    goBack();
    await wait(5000);
    expect(showAlert).not.toHaveBeenCalled();
  });

  it('does not enter the queue for the free consultation', async () => {
    const platform = fakePlatform({ ...covered, [campaign]: ok({ consultaGratis: true }) });
    await open();
    await submitWithoutFiles();
    fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
    goBack();
    await wait(1000);
    expect(platform.sent.some(({ route }) => route === entry)).toBe(false);
  });
});

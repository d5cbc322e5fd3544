import { showAlert } from '@/platform/alert';
import { telemetryLog } from '@/platform/telemetry/log';
import { store } from '@/store';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import { fromMagicLinks } from '@/store/slices/fromMagicLinks';
import {
  resetTriage,
  selectTriage,
  storeTriageAttendanceData,
  storeTriageFlowToken,
} from '@/store/slices/triage';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { nextConsultation, shareFile } from '../consultation-files/consultationFiles';
import { ensureTriage } from '../triage/ensureTriage';
import { getInQueue, getInQueueWithoutPayment, reservePaymentImmediate } from './enterQueue';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/pickers', () => ({ pickers: { readFile: async () => 'YQ==' } }));

const entry = 'POST P/atendimento/novo/imediato';
const reservation = 'POST P/financeiro/reservar/pagamento/imediato';
const linkOrigin = 'LOGIN_MAGICO';
const bodyOf = ({ sent }: ReturnType<typeof fakePlatform>) => sent.at(-1)?.body;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
  store.dispatch(setFirebaseImediateAppointments(null));
  store.dispatch(fromMagicLinks(false));
});

const free = {
  origemAtendimentoMetricas: 'FILA_APP',
  sintomas: [],
  sintomasEvidentes: [],
  medicamentos: [],
  cartaoConvenio: {},
};

it('a triage that has gone into the queue serves its survey, and no second consultation', async () => {
  const doctor = { professionalTypeId: 'MEDICO' };
  fakePlatform({ [entry]: ok(90), 'POST P/triagem/MEDICO': ok({ id: 'next' }) });
  store.dispatch(resetTriage());
  store.dispatch(storeTriageAttendanceData(doctor));
  store.dispatch(storeTriageFlowToken('tri'));
  await getInQueueWithoutPayment({ professionalType: 'MEDICO', triageToken: 'tri', linkOrigin });
  expect(selectTriage(store.getState()).triageToken).toBe('tri');
  await ensureTriage(doctor);
  expect(selectTriage(store.getState()).triageToken).toBe('next');
});

it('files that have waited for a place in the queue go along, paid or not', async () => {
  const upload = 'POST P/atendimento/upload/anexo/fila/90';
  const platform = fakePlatform({ [entry]: ok(90), [upload]: ok() });
  await shareFile(nextConsultation, { idAnexo: 'a', legenda: 'Foto', uri: 'file:///a' });
  expect(platform.sent).toEqual([]);
  await getInQueue({ professionalType: 'MEDICO', cardId: 5, linkOrigin });
  await new Promise((done) => setTimeout(done, 20));
  expect(platform.sent.map(({ route }) => route)).toEqual([entry, upload]);
});

it('sends the triage with those who read it, and the whole health-plan card', async () => {
  const platform = fakePlatform({ [entry]: ok(90) });
  const card = { id: 3, numeroCartao: '0042', plano: 'Essencial' };

  await getInQueueWithoutPayment({
    professionalType: 'MEDICO',
    triageToken: 'tri',
    healthPlanCard: card,
    linkOrigin,
  });
  expect(bodyOf(platform)).toEqual({
    ...free,
    loginMetricas: 'APP',
    tipoProfissional: 'MEDICO',
    idTriagem: 'tri',
    cartaoConvenio: card,
  });

  store.dispatch(fromMagicLinks(true));
  await getInQueueWithoutPayment({ professionalType: 'PSICOLOGO', triageToken: 'tri', linkOrigin });
  expect(bodyOf(platform)).toEqual({ ...free, loginMetricas: linkOrigin, tipoProfissional: 'PSICOLOGO' });
});

it.each([
  ['accepted', ok(90), true, undefined],
  ['refused', refuse(400, 'Cartão recusado.'), false, 'Cartão recusado.'],
  [
    'unanswered',
    'offline' as const,
    false,
    'Ocorreu um erro durante o pagamento. Por favor tente novamente.',
  ],
])('a paid entry that is %s', async (_, reply, hasEntered, message) => {
  const platform = fakePlatform({ [entry]: reply });
  expect(await getInQueue({ cardId: 5, coupon: 'VERAO', professionalType: 'PSICOLOGO', linkOrigin })).toBe(
    hasEntered,
  );
  expect(bodyOf(platform)).toMatchObject({
    idTriagem: '',
    pagamento: { idCartao: 5, idTransacao: null, metodo: 'CARTAO_CREDITO' },
    cupomDesconto: 'VERAO',
  });
  expect(jest.mocked(showAlert).mock.calls).toEqual(message ? [[{ title: 'Ops!', message }]] : []);
});

it.each([
  ['its answer was lost', 'offline' as const],
  ['the platform broke off', refuse(500, 'Erro interno.')],
])('does not repeat an entry that has arrived although %s', async (_, reply) => {
  const platform = fakePlatform({ [entry]: reply });
  const enter = () => getInQueueWithoutPayment({ professionalType: 'PSICOLOGO', linkOrigin });
  expect((await enter()).kind).toBe('unanswered');

  store.dispatch(
    setFirebaseImediateAppointments([
      ['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO', idProtocolo: 90 }],
    ]),
  );
  expect(await enter()).toMatchObject({ kind: 'accepted', object: 90 });
  expect(platform.sent).toHaveLength(1);
});

it('tells the next patient nothing of an entry that was refused to the one before', async () => {
  fakePlatform({
    [entry]: () => {
      store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'bia'));
      return refuse(400, 'Cartão recusado.');
    },
  });
  expect(await getInQueue({ cardId: 5, linkOrigin })).toBe(false);
  expect(showAlert).not.toHaveBeenCalled();
});

describe('back into the queue', () => {
  const eventsOf = () =>
    telemetryLog.flatMap(([call, name]) => (call === 'analytics.logEvent' ? [name] : []));
  const back = () => reservePaymentImmediate({ professionalType: 'PSICOLOGO', linkOrigin });

  it('names the reserved payment, and reports who is called', async () => {
    telemetryLog.length = 0;
    const platform = fakePlatform({ [reservation]: ok('t-1'), [entry]: ok(90) });
    expect(await back()).toBe(true);
    expect(bodyOf(platform)).toMatchObject({ tipoProfissional: '', pagamento: { idTransacao: 't-1' } });
    expect(eventsOf()).toEqual(['clique_confirma_atend_imediato_t', 'conf_atend_imediato_PSI_t']);
  });

  it.each([
    ['a refused reservation leaves the decision to the queue', refuse(400), 2, true],
    ['a lost one ends here', 'offline' as const, 1, false],
  ])('%s', async (_, reply, requests, hasEntered) => {
    const platform = fakePlatform({ [reservation]: reply, [entry]: ok(90) });
    expect(await back()).toBe(hasEntered);
    expect(platform.sent).toHaveLength(requests);
    expect(jest.mocked(showAlert).mock.calls).toHaveLength(hasEntered ? 0 : 1);
  });
});

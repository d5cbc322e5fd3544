import type { ImmediateQueueList, QueueEntry } from '@/core/api/types';
import { telemetryLog } from '@/platform/telemetry/log';
import { store } from '@/store';
import { selectAcceptedQueue } from '@/store/slices/acceptedEntry';
import { chosenClinicc } from '@/store/slices/chosenClinic';
import {
  selectImmediateQueue,
  setFirebaseImediateAppointments,
} from '@/store/slices/firebaseImediateAppointments';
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

jest.mock('@/platform/pickers', () => ({ pickers: { readFile: async () => 'YQ==' } }));

jest.useFakeTimers();

const entry = 'POST P/atendimento/novo/imediato';
const reservation = 'POST P/financeiro/reservar/pagamento/imediato';
const linkOrigin = 'LOGIN_MAGICO';
const bodyOf = ({ sent }: ReturnType<typeof fakePlatform>) => sent.at(-1)?.body;

beforeEach(() => {
  store.dispatch(chosenClinicc({ paciente: { id: 7 } }, 'ana'));
  store.dispatch(setFirebaseImediateAppointments(null));
  store.dispatch(fromMagicLinks(false));
});
afterEach(() => jest.clearAllTimers());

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
  await jest.advanceTimersByTimeAsync(20);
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

it('pays with her card and her coupon', async () => {
  const platform = fakePlatform({ [entry]: ok(90) });
  await getInQueue({ cardId: 5, coupon: 'VERAO', professionalType: 'PSICOLOGO', linkOrigin });
  expect(bodyOf(platform)).toMatchObject({
    idTriagem: '',
    pagamento: { idCartao: 5, idTransacao: null, metodo: 'CARTAO_CREDITO' },
    cupomDesconto: 'VERAO',
  });
});

/** Enters the queue with a payment. Returns the result, which comes 8 seconds after the answer at the latest. */
async function pay(answer: Parameters<typeof fakePlatform>[0][string], meanwhile = () => {}) {
  const platform = fakePlatform({ [entry]: answer });
  const entrance = getInQueue({ cardId: 5, professionalType: 'PSICOLOGO', linkOrigin });
  await jest.advanceTimersByTimeAsync(1000);
  meanwhile();
  await jest.advanceTimersByTimeAsync(7000);
  return { entrance: await entrance, sent: platform.sent.length };
}
const tellPlace = (more: QueueEntry = {}) =>
  store.dispatch(
    setFirebaseImediateAppointments([
      ['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO', idProtocolo: 90, ...more }],
    ]),
  );
const unknown = { kind: 'lost', reason: expect.stringMatching(/^Ainda não sabemos/) };
const isIn = refuse(400, 'Você já está na fila.');

it.each([
  ['its answer was lost', 'offline' as const],
  ['the platform broke off', refuse(500, 'Erro interno.')],
])('she is in the queue once that says so, although %s', async (_, reply) => {
  expect(await pay(reply, tellPlace)).toEqual({ entrance: { kind: 'entered', id: 90 }, sent: 1 });
});

it('an entry without an answer is looked for as long as nobody knows, and is not sent twice', async () => {
  expect((await pay('offline')).entrance).toEqual(unknown);
  expect((await pay(isIn)).entrance).toEqual({ kind: 'refused', reason: 'Você já está na fila.' });
  expect((await pay(isIn, tellPlace)).entrance).toEqual({ kind: 'entered', id: 90 });
  expect((await pay('offline')).entrance).toEqual(unknown);
  tellPlace({ posicaoFila: 1 });
  expect(await pay(ok(91))).toEqual({ entrance: { kind: 'entered', id: 90 }, sent: 0 });
  await jest.advanceTimersByTimeAsync(9000);
  expect(selectImmediateQueue(store.getState())).not.toBeNull();
});

it('a first refusal is told at once', async () => {
  fakePlatform({ [entry]: refuse(400, 'Cartão recusado.') });
  expect(await getInQueue({ cardId: 5, linkOrigin })).toEqual({
    kind: 'refused',
    reason: 'Cartão recusado.',
  });
});

describe('the platform has let her in', () => {
  const former = (): ImmediateQueueList => [['filaAtendimento', { status: 'ATENDIMENTO_CONCLUIDO' }]];
  const accepted = () => selectAcceptedQueue(store.getState())?.[0]?.[1];

  it('and the database is silent: its answer stands in for the news, and her former end is gone', async () => {
    store.dispatch(setFirebaseImediateAppointments(former()));
    await pay(ok(90));
    expect(accepted()).toMatchObject({ status: 'AGUARDANDO_ATENDIMENTO', idProtocolo: 90 });
    expect(selectImmediateQueue(store.getState())).toBeNull();
    tellPlace();
    expect(accepted()).toBeUndefined();
  });

  it.each<[string, () => void]>([
    [
      'the database has told of it, and of her cancellation',
      () => {
        tellPlace();
        store.dispatch(setFirebaseImediateAppointments(null));
      },
    ],
    ['somebody else is in use', () => store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'bia'))],
  ])('but leads nobody on when %s', async (_, happens) => {
    await pay(ok(90), happens);
    await jest.advanceTimersByTimeAsync(9000);
    expect(accepted()).toBeUndefined();
  });
});

it('tells the next patient nothing of an entry that was refused to the one before', async () => {
  fakePlatform({
    [entry]: () => {
      store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'bia'));
      return refuse(400, 'Cartão recusado.');
    },
  });
  expect(await getInQueue({ cardId: 5, linkOrigin })).toEqual({ kind: 'overtaken' });
});

describe('back into the queue', () => {
  const eventsOf = () =>
    telemetryLog.flatMap(([call, name]) => (call === 'analytics.logEvent' ? [name] : []));
  const back = () => reservePaymentImmediate({ professionalType: 'PSICOLOGO', linkOrigin });

  it('names the reserved payment, and reports who is called', async () => {
    telemetryLog.length = 0;
    const platform = fakePlatform({ [reservation]: ok('t-1'), [entry]: ok(90) });
    expect(await back()).toEqual({ kind: 'entered', id: 90 });
    expect(bodyOf(platform)).toMatchObject({ tipoProfissional: '', pagamento: { idTransacao: 't-1' } });
    expect(eventsOf()).toEqual(['clique_confirma_atend_imediato_t', 'conf_atend_imediato_PSI_t']);
  });

  it.each([
    ['a refused reservation leaves the decision to the queue', refuse(400), 2, 'entered'],
    ['a lost one ends here', 'offline' as const, 1, 'lost'],
  ])('%s', async (_, reply, requests, kind) => {
    const platform = fakePlatform({ [reservation]: reply, [entry]: ok(90) });
    expect(await back()).toMatchObject({ kind });
    expect(platform.sent).toHaveLength(requests);
  });
});

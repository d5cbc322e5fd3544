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

it('keeps the triage for its survey, but creates a new one for the next consultation', async () => {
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

it('sends the waiting files once the patient is in the queue', async () => {
  const upload = 'POST P/atendimento/upload/anexo/fila/90';
  const platform = fakePlatform({ [entry]: ok(90), [upload]: ok() });
  await shareFile(nextConsultation, { idAnexo: 'a', legenda: 'Foto', uri: 'file:///a' });
  expect(platform.sent).toEqual([]);
  await getInQueue({ professionalType: 'MEDICO', cardId: 5, linkOrigin });
  await jest.advanceTimersByTimeAsync(20);
  expect(platform.sent.map(({ route }) => route)).toEqual([entry, upload]);
});

it('sends the triage to a doctor but not to a psychologist, and the whole health-plan card', async () => {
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

it('pays with the card and the coupon', async () => {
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
const reportPlace = (more: QueueEntry = {}) =>
  store.dispatch(
    setFirebaseImediateAppointments([
      ['filaAtendimento', { status: 'AGUARDANDO_ATENDIMENTO', idProtocolo: 90, ...more }],
    ]),
  );
const unanswered = { kind: 'undecided', reason: expect.stringMatching(/^Ainda não sabemos/) };
const refusedAsQueued = refuse(400, 'Você já está na fila.');

it.each([
  ['its answer was lost', 'offline' as const],
  ['the platform had a server error', refuse(500, 'Erro interno.')],
])('accepts an entry that the queue reports, although %s', async (_, reply) => {
  expect(await pay(reply, reportPlace)).toEqual({ entrance: { kind: 'entered', id: 90 }, sent: 1 });
});

it('looks for an unanswered entry in the queue, and does not send it twice', async () => {
  expect((await pay('offline')).entrance).toEqual(unanswered);
  expect((await pay(refusedAsQueued)).entrance).toEqual({ kind: 'refused', reason: 'Você já está na fila.' });
  expect((await pay(refusedAsQueued, reportPlace)).entrance).toEqual({ kind: 'entered', id: 90 });
  expect((await pay('offline')).entrance).toEqual(unanswered);
  reportPlace({ posicaoFila: 1 });
  expect(await pay(ok(91))).toEqual({ entrance: { kind: 'entered', id: 90 }, sent: 0 });
  await jest.advanceTimersByTimeAsync(9000);
  expect(selectImmediateQueue(store.getState())).not.toBeNull();
});

it('returns a first refusal at once', async () => {
  fakePlatform({ [entry]: refuse(400, 'Cartão recusado.') });
  expect(await getInQueue({ cardId: 5, linkOrigin })).toEqual({
    kind: 'refused',
    reason: 'Cartão recusado.',
  });
});

describe('after the platform has accepted an entry', () => {
  const former = (): ImmediateQueueList => [['filaAtendimento', { status: 'ATENDIMENTO_CONCLUIDO' }]];
  const accepted = () => selectAcceptedQueue(store.getState())?.[0]?.[1];

  it('uses the answer if the database is silent, and clears the former attendance', async () => {
    store.dispatch(setFirebaseImediateAppointments(former()));
    await pay(ok(90));
    expect(accepted()).toMatchObject({ status: 'AGUARDANDO_ATENDIMENTO', idProtocolo: 90 });
    expect(selectImmediateQueue(store.getState())).toBeNull();
    reportPlace();
    expect(accepted()).toBeUndefined();
  });

  it.each<[string, () => void]>([
    [
      'the database has reported the entry and its cancellation',
      () => {
        reportPlace();
        store.dispatch(setFirebaseImediateAppointments(null));
      },
    ],
    ['another patient is in use', () => store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'bia'))],
  ])('does not use the answer if %s', async (_, happens) => {
    await pay(ok(90), happens);
    await jest.advanceTimersByTimeAsync(9000);
    expect(accepted()).toBeUndefined();
  });
});

it('hides a refusal from the patient who is in use by then', async () => {
  fakePlatform({
    [entry]: () => {
      store.dispatch(chosenClinicc({ paciente: { id: 8 } }, 'bia'));
      return refuse(400, 'Cartão recusado.');
    },
  });
  expect(await getInQueue({ cardId: 5, linkOrigin })).toEqual({ kind: 'overtaken' });
});

describe('reservePaymentImmediate', () => {
  const eventsOf = () =>
    telemetryLog.flatMap(([call, name]) => (call === 'analytics.logEvent' ? [name] : []));
  const reserveAndEnter = () => reservePaymentImmediate({ professionalType: 'PSICOLOGO', linkOrigin });

  it('sends the reserved payment, and logs the type of the professional', async () => {
    telemetryLog.length = 0;
    const platform = fakePlatform({ [reservation]: ok('t-1'), [entry]: ok(90) });
    expect(await reserveAndEnter()).toEqual({ kind: 'entered', id: 90 });
    expect(bodyOf(platform)).toMatchObject({ tipoProfissional: '', pagamento: { idTransacao: 't-1' } });
    expect(eventsOf()).toEqual(['clique_confirma_atend_imediato_t', 'conf_atend_imediato_PSI_t']);
  });

  it.each([
    ['lets the queue decide after a refused reservation', refuse(400), 2, 'entered'],
    ['sends no entry if the reservation was not answered', 'offline' as const, 1, 'undecided'],
  ])('%s', async (_, reply, requests, kind) => {
    const platform = fakePlatform({ [reservation]: reply, [entry]: ok(90) });
    expect(await reserveAndEnter()).toMatchObject({ kind });
    expect(platform.sent).toHaveLength(requests);
  });
});

import type { ScheduledBookingRequest } from '@/core/api/booking';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { paymentWithoutPreference, paymentWithPreference } from './bookAppointment';

const booking = {
  atendimento: {
    idTriagem: '',
    dataHoraAgendamento: '05/03/2026 14:30',
    dataHora: '05/03/2026 14:30',
    cartaoConvenio: {},
    loginMetricas: 'APP',
    origemAtendimentoMetricas: 'AGENDADO_APP',
    pagamento: null,
  },
  contato: {},
} as const;

describe.each([
  ['with her professional', paymentWithPreference, 'POST P/atendimento/novo/agendado/v2'],
  ['with anybody', paymentWithoutPreference, 'POST P/atendimento/novo/agendado/sem-profissional/v2'],
])('%s', (_, book, route) => {
  it.each([
    ['booked', ok(90), { status: true, responseId: 90 }],
    ['refused', refuse(400, 'Ocupado.'), { status: false, isDecided: true, msg: 'Ocupado.' }],
    ['lost', 'offline' as const, { status: false, isDecided: false }],
    // The platform may have booked the appointment before the error occurred.
    ['broken off', refuse(500, 'Erro interno.'), { status: false, isDecided: false }],
  ])('%s', async (_what, reply, result) => {
    const platform = fakePlatform({ [route]: reply });
    expect(await book(booking)).toMatchObject(result);
    expect(platform.sent[0]?.body).toEqual(booking);
  });
});

const paid = { idCartao: 5 };
const unauthorized = refuse(401, 'Sessão encerrada.');

it.each([
  ['a lost free booking may exist', 'offline' as const, null, /^Ainda não sabemos/, false],
  ['a lost paid booking may exist as well', 'offline' as const, paid, /^Ainda não sabemos/, false],
  ['an ended session books nothing', unauthorized, null, /^Problema com a conexão/, true],
  ['an ended session charges nothing', unauthorized, paid, /^Ocorreu um erro durante o pagamento/, true],
])('%s, and the patient is told so', async (_, reply, pagamento, message, isDecided) => {
  const atendimento = { ...booking.atendimento, pagamento } as ScheduledBookingRequest['atendimento'];
  fakePlatform({ 'POST P/atendimento/novo/agendado/v2': reply });
  expect(await paymentWithPreference({ ...booking, atendimento })).toMatchObject({
    msg: expect.stringMatching(message),
    isDecided,
  });
});

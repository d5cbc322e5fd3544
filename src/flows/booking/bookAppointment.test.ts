import type { ScheduledBookingRequest } from '@/core/api/booking';
import { showAlert } from '@/platform/alert';
import { fakePlatform, ok, refuse } from '../../../test/fakePlatform';
import { paymentWithoutPreference, paymentWithPreference } from './bookAppointment';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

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
    ['booked', ok(90), { status: true, responseId: 90 }, 0],
    ['refused', refuse(400, 'Ocupado.'), { status: false, responseId: null, msg: 'Ocupado.' }, 0],
    ['lost', 'offline' as const, false, 1],
    // The platform may have booked it before it broke.
    ['broken off', refuse(500, 'Erro interno.'), false, 1],
  ])('%s', async (_what, reply, result, alerts) => {
    jest.mocked(showAlert).mockClear();
    const platform = fakePlatform({ [route]: reply });
    expect(await book(booking)).toEqual(result);
    expect(platform.sent[0]?.body).toEqual(booking);
    expect(showAlert).toHaveBeenCalledTimes(alerts);
  });
});

it.each([
  ['a free booking is not told as a failed payment', null, /^Problema com a conexão/],
  ['a paid one is', { idCartao: 5 }, /^Ocorreu um erro durante o pagamento/],
])('%s when it is lost', async (_, pagamento, message) => {
  const atendimento = { ...booking.atendimento, pagamento } as ScheduledBookingRequest['atendimento'];
  fakePlatform({ 'POST P/atendimento/novo/agendado/v2': 'offline' });
  await paymentWithPreference({ ...booking, atendimento });
  expect(jest.mocked(showAlert).mock.lastCall?.[0].message).toMatch(message);
});

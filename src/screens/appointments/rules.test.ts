import { dayOf, hourOf, periodOf, startOf } from '@/core/format/appointmentTime';
import { paymentView } from './details/paymentView';
import { mailedTarget } from './list/mailedTarget';

it.each([
  ['00:30', 'morning'],
  ['11:59', 'morning'],
  ['12:00', 'afternoon'],
  ['17:59', 'afternoon'],
  ['18:00', 'night'],
])('%s belongs to the %s', (time, period) => {
  expect(periodOf(`15/03/2027 ${time}`)).toBe(period);
});

it('an appointment shows the date as sent, and starts in the time zone of São Paulo', () => {
  const at = '15/03/2027 00:30';
  expect([dayOf(at), hourOf(at)]).toEqual(['15 de março de 2027, segunda-feira', '00:30']);
  expect(startOf(at)).toBe(Date.UTC(2027, 2, 15, 3, 30));
  expect([dayOf('amanhã'), hourOf(undefined), startOf('')]).toEqual(['', '', undefined]);
});

const card = { metodoPagamento: 'CARTAO_CREDITO', finalCartao: '1234' };
const free = { metodoPagamento: 'CONSULTA_GRATIS', cupom: 'ANA10' };

it.each([
  [
    'by card',
    { pagamento: card },
    { hasBreakdown: false, hasRefundLines: false, cardType: 'controls:credit' },
  ],
  [
    'that was refunded',
    { pagamento: { ...card, situacao: 'ESTORNO' } },
    { hasBreakdown: true, hasRefundLines: true },
  ],
  [
    'with a coupon that was cancelled',
    { pagamento: { ...card, cupom: 'A', situacao: 'CANCELADO' } },
    { hasBreakdown: true, hasRefundLines: false },
  ],
  [
    'with a coupon for a consultation that the patient missed',
    { pagamento: free, desfecho: 'PACIENTE_FALTOU' },
    { isFree: true, needsNewCoupon: true },
  ],
  [
    'with a coupon for a consultation that took place',
    { pagamento: free, desfecho: 'ATENDIDO' },
    { isFree: true, needsNewCoupon: false },
  ],
])('shows a payment %s', (_, details, view) => {
  expect(paymentView(details)).toMatchObject(view);
});

it.each([
  ['a rating', { index: 1, isConfirmSchedule: false }, 'rating', 8],
  ['a confirmation', { index: 0, isConfirmSchedule: true }, 'presence', 7],
  ['a cancellation', { index: 0, isConfirmSchedule: false }, 'cancellation', 7],
])('finds the appointment of a link to %s', (_, link, kind, id) => {
  const lists = { upcoming: [{ idAtendimento: 7 }], completed: [{ idAtendimento: 8 }] };
  expect(mailedTarget({ id: String(id), ...link }, lists)).toMatchObject({
    kind,
    appointment: { idAtendimento: id },
  });
  expect(mailedTarget({ id: '9', ...link }, lists)).toBeUndefined();
});

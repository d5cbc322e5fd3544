import { store } from '@/store';
import {
  resetScheduled,
  storeAttendanceData,
  storePaymentData,
  storeProfessionalData,
  storeScheduleData,
} from '@/store/slices/scheduled';
import { storeUserDetails } from '@/store/slices/userDetails';
import { bookingRequest } from './bookingRequest';
import { paymentDecision } from './paymentDecision';

const paying = { flagPermiteConsultaParticular: true };
const manyCards = { ...paying, flagHabilitarMultiplosCartoesConvenio: true };

it.each([
  ['what the plan covers is free', 'covered', paying, false, 'free'],
  ['a used-up cover offers the payment', 'usedUp', paying, false, 'offer'],
  ['a clinic without private consultations never asks for money', 'usedUp', {}, false, 'free'],
  ['without a cover it is paid', 'toBePaid', paying, false, 'checkout'],
  ['several cards may cover it', 'toBePaid', manyCards, false, 'free'],
  ['a used-up cover offers the payment with several cards, too', 'usedUp', manyCards, false, 'offer'],
  ['whoever moves an appointment has it already', 'toBePaid', paying, true, 'free'],
  ['nor is it offered to her', 'usedUp', paying, true, 'free'],
] as const)('%s', (_, coverage, clinic, isReschedule, decision) => {
  expect(paymentDecision(coverage, clinic, isReschedule)).toBe(decision);
});

describe('the booking that is sent', () => {
  beforeEach(() => {
    store.dispatch(resetScheduled());
    store.dispatch(
      storeUserDetails({ email: 'ana@example.com', telefoneCelular: '(11) 98888-7777', uf: 'SP' }),
    );
    store.dispatch(storeProfessionalData({ id: 7 }));
    store.dispatch(storeScheduleData({ date: '05/03/2027', schedule: '14:00', period: 'Tarde' }));
    store.dispatch(storePaymentData({ id: 5, coupon: 'VERAO', couponId: 9 }));
  });

  it('a free one carries nothing of an earlier visit to the checkout', () => {
    store.dispatch(
      storeAttendanceData({ hasPreference: true, hasPayment: false, professionalTypeId: 'MEDICO' }),
    );
    const { atendimento, contato } = JSON.parse(JSON.stringify(bookingRequest(store.getState())));
    expect(atendimento).toEqual({
      tipoProfissional: 'MEDICO',
      idTriagem: '',
      dataHoraAgendamento: '05/03/2027 14:00',
      dataHora: '05/03/2027 14:00',
      idProfissional: 7,
      cartaoConvenio: {},
      loginMetricas: 'APP',
      origemAtendimentoMetricas: 'AGENDADO_APP',
      pagamento: null,
    });
    expect(contato).toEqual({ email: 'ana@example.com', celular: '(11) 98888-7777' });
  });

  it('a paid one carries card, coupon and billing address', () => {
    store.dispatch(storeAttendanceData({ hasPreference: false, hasPayment: true }));
    expect(bookingRequest(store.getState()).atendimento).toMatchObject({
      origemAtendimentoMetricas: 'FILA_APP',
      cupomDesconto: 'VERAO',
      pagamento: { idCartao: 5, idPacienteCupom: 9, merchantOrderId: null, enderecoCobranca: { uf: 'SP' } },
    });
  });
});

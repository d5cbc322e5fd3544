import type { AppointmentDetails } from '@/core/api/types';
import { freeConsultation, paymentMethods } from '@/core/codes/payments';

const refundedStates = ['CANCELADO', 'ESTORNO'];
const outcomesWithNewCoupon = ['PACIENTE_FALTOU', 'DEMONSTRACAO', 'ATENDIMENTO_INTERROMPIDO'];

/** Decides what the app shows about the payment of an appointment. */
export function paymentView({ pagamento, desfecho = '' }: AppointmentDetails) {
  const { situacao = '', metodoPagamento, cupom } = pagamento ?? {};
  const isFree = metodoPagamento === freeConsultation;
  const isRefunded = refundedStates.includes(situacao);
  const method = (metodoPagamento || 'CARTAO_CREDITO') as keyof typeof paymentMethods;
  return {
    isFree,
    isRefunded,
    /** With a coupon, the patient has paid nothing, so there is nothing to refund. */
    hasRefundLines: isRefunded && !cupom,
    hasBreakdown: isFree || isRefunded,
    needsNewCoupon: isFree && outcomesWithNewCoupon.includes(desfecho),
    cardType: paymentMethods[method],
  };
}

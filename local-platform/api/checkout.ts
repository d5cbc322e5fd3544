import { fieldsOf } from '../http';
import type { Patient } from '../world';
import { professionals } from '../world/professionals';
import { forPatients, ok, refuse } from './answers';
import { refusalOf } from './cards';
import { takesPayment } from './intake';

/** Prices in reais: for an immediate consultation, and for one booked with a chosen professional. */
const prices: Record<string, [now: number, booked: number]> = {
  MEDICO: [120, 150],
  NUTRICIONISTA: [89.9, 110],
  PSICOLOGO: [100, 130],
};

const coupons: Record<string, { id: number; type: 'PERCENTUAL' | 'VALOR'; value: number }> = {
  SAUDE10: { id: 1, type: 'PERCENTUAL', value: 10 },
  VALE20: { id: 2, type: 'VALOR', value: 20 },
  SAUDE100: { id: 3, type: 'PERCENTUAL', value: 100 },
};

const priceOf = (typeId?: string) => {
  const [valorImadiato, valorAgendado] = prices[typeId ?? ''] ?? [90, 110];
  return ok({ valorImadiato, valorAgendado });
};

type Payment = { typeId: string; pagamento: unknown; cupomDesconto: unknown };

/** Why the payment for a consultation is refused. Undefined if it is accepted or nothing has to be paid. */
export function paymentRefusal(patient: Patient, { typeId, pagamento, cupomDesconto }: Payment) {
  if (!takesPayment(patient) || !patient.clinic.uncovered[typeId]) return undefined;
  if (!pagamento) return 'Esta consulta precisa ser paga.';
  const { idCartao, idTransacao } = fieldsOf(pagamento);
  if (idCartao !== undefined) return refusalOf(patient, idCartao);
  const isPaid = Boolean(idTransacao) || coupons[String(cupomDesconto)]?.value === 100;
  return isPaid ? undefined : 'Escolha um cartão para pagar a consulta.';
}

export const routes = forPatients({
  'GET P/financeiro/obter/valores/tipo-profissional/:type': ({ params }) => priceOf(params.type),
  'GET P/financeiro/obter/valores/profissional/:id': ({ params }) =>
    priceOf(professionals.find(({ id }) => String(id) === params.id)?.type.id),

  'GET R/coupons/verify/:code': ({ params }) => {
    const coupon = coupons[params.code ?? ''];
    if (coupon) return ok(coupon);
    return refuse(422, params.code === 'VERAO' ? 'Este cupom expirou.' : 'Este cupom não existe.');
  },
});

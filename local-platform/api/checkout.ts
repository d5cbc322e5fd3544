/*
 * Works out what a consultation costs, whether its payment is accepted and how the payment is
 * shown afterwards. `paymentRefusal` decides first, and `paymentRecord` then describes an accepted
 * consultation without repeating those checks. Both read the same coupon table and the patient's
 * saved cards, while the routes expose prices and coupons to the client.
 */
import type { AppointmentPayment } from '@/core/api/types';
import { fieldsOf } from '../http';
import { newId } from '../ownState';
import type { Patient } from '../world';
import { professionals } from '../world/professionals';
import { forPatients, ok, refuse } from './answers';
import { cardsOf, pictureOf, refusalOf } from './cards';
import { takesPayment } from './intake';

/** Prices in reais: for an immediate consultation, and for one booked with a chosen professional. */
const prices: Record<string, [now: number, booked: number]> = {
  MEDICO: [120, 150],
  NUTRICIONISTA: [89.9, 110],
  PSICOLOGO: [100, 130],
};

/**
 * `value` is a percentage or an amount in reais, depending on `type`. Codes are matched exactly,
 * including capitals.
 */
const coupons: Record<string, { id: number; type: 'PERCENTUAL' | 'VALOR'; value: number }> = {
  SAUDE10: { id: 1, type: 'PERCENTUAL', value: 10 },
  VALE20: { id: 2, type: 'VALOR', value: 20 },
  SAUDE100: { id: 3, type: 'PERCENTUAL', value: 100 },
};

/**
 * A missing or unlisted type costs 90 now and 110 booked, so an unknown professional still gets a
 * price.
 */
const priceOf = (typeId?: string) => {
  const [valorImadiato, valorAgendado] = prices[typeId ?? ''] ?? [90, 110];
  return { valorImadiato, valorAgendado };
};

type Payment = { typeId: string; pagamento: unknown; cupomDesconto: unknown };

/** Why the payment for a consultation is refused. Undefined if it is accepted or nothing has to be paid. */
export function paymentRefusal(patient: Patient, { typeId, pagamento, cupomDesconto }: Payment) {
  // Payment is needed only if it is taken from this patient and the clinic does not cover this
  // type of professional.
  if (!takesPayment(patient) || !patient.clinic.uncovered[typeId]) return undefined;
  if (!pagamento) return 'Esta consulta precisa ser paga.';
  const { idCartao, idTransacao } = fieldsOf(pagamento);
  // A card decides the result alone: once an id is given, neither a transaction nor a coupon is
  // considered.
  if (idCartao !== undefined) return refusalOf(patient, idCartao);
  // Without a card, a transaction id is enough, and so is a coupon worth 100. SAUDE10 and VALE20
  // still need a card or a transaction.
  const isPaid = Boolean(idTransacao) || coupons[String(cupomDesconto)]?.value === 100;
  return isPaid ? undefined : 'Escolha um cartão para pagar a consulta.';
}

type PaidConsultation = Payment & { hasChosenProfessional: boolean; origin: string };

/** The payment for an accepted consultation, as its details show it. Null if nothing had to be paid. */
export function paymentRecord(patient: Patient, consultation: PaidConsultation): AppointmentPayment | null {
  const { typeId, pagamento, cupomDesconto, hasChosenProfessional, origin } = consultation;
  // Gives the code itself if the coupon exists, otherwise undefined.
  const cupom = coupons[String(cupomDesconto)] && String(cupomDesconto);
  const card = cardsOf(patient).find(({ id }) => String(id) === String(fieldsOf(pagamento).idCartao));
  if (!card && !cupom) return null;
  const { valorImadiato, valorAgendado } = priceOf(typeId);
  // This is the price before any coupon. It is shown with two decimals and a comma: 89.9 becomes
  // "89,90".
  const price = hasChosenProfessional ? valorAgendado : valorImadiato;
  return {
    id: newId(),
    cupom,
    valorOriginalFormatado: price.toFixed(2).replace('.', ','),
    ...(card
      ? {
          metodoPagamento: card.tipo === 'DEBIT' ? 'CARTAO_DEBITO' : 'CARTAO_CREDITO',
          finalCartao: card.finalCartao,
          urlBandeiraCartao: pictureOf(card, origin),
        }
      : { metodoPagamento: 'CONSULTA_GRATIS' }),
  };
}

export const routes = forPatients({
  'GET P/financeiro/obter/valores/tipo-profissional/:type': ({ params }) => ok(priceOf(params.type)),
  'GET P/financeiro/obter/valores/profissional/:id': ({ params }) =>
    ok(priceOf(professionals.find(({ id }) => String(id) === params.id)?.type.id)),

  'GET R/coupons/verify/:code': ({ params }) => {
    const coupon = coupons[params.code ?? ''];
    if (coupon) return ok(coupon);
    return refuse(422, params.code === 'VERAO' ? 'Este cupom expirou.' : 'Este cupom não existe.');
  },
});

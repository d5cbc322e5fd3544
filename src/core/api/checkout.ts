import { outageAsNoAnswer } from './answer';
import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { Id } from './types';

type CheckoutFailure = { kind: 'refused'; msg?: string } | { kind: 'unreachable' };

/** The misspelled name is the platform's own. */
type PriceQuote = { valorAgendado?: number | null; valorImadiato?: number | null };

export type PricedConsultation = {
  professionalTypeId?: string;
  /** The professional that the patient has chosen. Each professional has their own price. */
  professionalId?: Id;
};

/** The price in reais. */
export async function getPrice(
  { professionalTypeId = '', professionalId }: PricedConsultation,
  token?: string,
): Promise<{ kind: 'priced'; price: number } | CheckoutFailure> {
  const hasProfessional = professionalId !== undefined;
  const answer = outageAsNoAnswer(
    await patientApi.get<PriceQuote>(
      hasProfessional
        ? path`/financeiro/obter/valores/profissional/${professionalId}`
        : path`/financeiro/obter/valores/tipo-profissional/${professionalTypeId}`,
      { token },
    ),
  );
  if (answer.kind === 'unanswered') return { kind: 'unreachable' };
  if (answer.kind !== 'accepted') return { kind: 'refused', msg: answer.msg };
  const price = hasProfessional ? answer.object?.valorAgendado : answer.object?.valorImadiato;
  return typeof price === 'number' ? { kind: 'priced', price } : { kind: 'refused', msg: answer.msg };
}

/** A percentage, or an amount in reais. */
export type CouponType = 'PERCENTUAL' | 'VALOR';

type CouponRecord = { id?: Id; type: CouponType; value: number };
export type Coupon = CouponRecord & { code: string };

export async function applyCoupon(
  code: string,
  token?: string,
): Promise<{ kind: 'accepted'; coupon: Coupon } | CheckoutFailure> {
  const answer = outageAsNoAnswer(
    await apiBaseURL.get<CouponRecord>(path`/coupons/verify/${code}`, { token }),
  );
  if (answer.kind === 'unanswered' || answer.kind === 'unauthorized') return { kind: 'unreachable' };
  if (answer.kind === 'refused' || typeof answer.object?.value !== 'number') {
    return { kind: 'refused', msg: answer.msg };
  }
  const { id, type, value } = answer.object;
  return { kind: 'accepted', coupon: { id, type, value, code } };
}

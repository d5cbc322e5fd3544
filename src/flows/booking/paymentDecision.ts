import type { CoverageAnswer } from '@/core/api/intake';
import type { ClinicData } from '@/core/api/types';

/** `offer`: the health plan pays for no more consultations, so the patient is asked whether they want to pay. */
export type PaymentDecision = 'free' | 'offer' | 'checkout';

/** Decides whether the patient pays for an appointment. `coverage` is the platform's answer about the health plan. */
export function paymentDecision(
  coverage: Extract<CoverageAnswer, { kind: 'covered' | 'usedUp' | 'toBePaid' }>['kind'],
  clinic: Pick<ClinicData, 'flagPermiteConsultaParticular' | 'flagHabilitarMultiplosCartoesConvenio'>,
  isReschedule: boolean,
): PaymentDecision {
  // An appointment that is only moved is not paid for again.
  if (coverage === 'covered' || isReschedule || !clinic.flagPermiteConsultaParticular) return 'free';
  if (coverage === 'usedUp') return 'offer';
  return clinic.flagHabilitarMultiplosCartoesConvenio ? 'free' : 'checkout';
}

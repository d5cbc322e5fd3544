import type { CoverageAnswer } from '@/core/api/intake';
import type { ClinicData } from '@/core/api/types';

/** `offer`: the plan pays for no more; the patient may pay herself. */
export type PaymentDecision = 'free' | 'offer' | 'checkout';

/** Who pays for an appointment, once the platform has said what the health plan covers. */
export function paymentDecision(
  coverage: Extract<CoverageAnswer, { kind: 'covered' | 'usedUp' | 'toBePaid' }>['kind'],
  clinic: Pick<ClinicData, 'flagPermiteConsultaParticular' | 'flagHabilitarMultiplosCartoesConvenio'>,
  isReschedule: boolean,
): PaymentDecision {
  // Whoever moves an appointment has it already.
  if (coverage === 'covered' || isReschedule || !clinic.flagPermiteConsultaParticular) return 'free';
  if (coverage === 'usedUp') return 'offer';
  return clinic.flagHabilitarMultiplosCartoesConvenio ? 'free' : 'checkout';
}

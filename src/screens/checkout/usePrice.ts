import { getPrice, type PricedConsultation } from '@/core/api/checkout';
import { reasonOf } from '@/core/api/reasonOf';
import { usePatientAnswer } from '@/flows/loading/usePatientAnswer';

/** Loads the price of a consultation, without any discount. Calls `onFailed` for each request that fails. */
export function usePrice(consultation: PricedConsultation, onFailed: (reason: string) => void) {
  const { step, value, reload } = usePatientAnswer({
    name: `price/${consultation.professionalTypeId}/${consultation.professionalId}`,
    isRemembered: false,
    async request(token) {
      const answer = await getPrice(consultation, token);
      if (answer.kind === 'priced') return answer.price;
      onFailed(reasonOf(answer));
    },
  });
  return { isLoading: step === 'loading', hasFailed: step === 'unreachable', price: value, retry: reload };
}

export type Price = ReturnType<typeof usePrice>;

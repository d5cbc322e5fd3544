import { numberOf } from './steps';

type Place = { step: number; hasHealthInsurance: boolean };

const planQuestion = numberOf('planQuestion');

/** Where the way back leads. Up to the question for it, whether she has a health plan is open again. */
export function backFrom({ step, hasHealthInsurance }: Place): Place {
  const isOpen = step <= planQuestion;
  const hasSkippedPlan = !hasHealthInsurance && step === numberOf('review');
  return {
    step: hasSkippedPlan ? planQuestion : step - 1,
    hasHealthInsurance: isOpen || hasHealthInsurance,
  };
}

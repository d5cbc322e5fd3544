import { numberOf } from './steps';

type Place = { step: number; hasHealthInsurance: boolean };

const planQuestion = numberOf('planQuestion');

/**
 * The step that the back button opens. Going back from the question about the health plan, or from an earlier step,
 * resets its answer.
 */
export function backFrom({ step, hasHealthInsurance }: Place): Place {
  const isAnswerReset = step <= planQuestion;
  const hasSkippedPlan = !hasHealthInsurance && step === numberOf('review');
  return {
    step: hasSkippedPlan ? planQuestion : step - 1,
    hasHealthInsurance: isAnswerReset || hasHealthInsurance,
  };
}

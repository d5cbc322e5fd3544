type Place = { step: number; hasHealthInsurance: boolean };

const [planQuestion, review] = [6, 10];

/** Where the way back leads. Up to the question for it, whether she has a health plan is open again. */
export function backFrom({ step, hasHealthInsurance }: Place): Place {
  const isOpen = step <= planQuestion;
  const hasSkippedPlan = !hasHealthInsurance && step === review;
  return {
    step: hasSkippedPlan ? planQuestion : step - 1,
    hasHealthInsurance: isOpen || hasHealthInsurance,
  };
}

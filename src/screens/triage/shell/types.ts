/** What the triage gives to each of its steps. */
export type StepProps = {
  nextStep: () => void;
  /** Back to the review, from where the step was opened. */
  returnToResume: () => void;
  /** It is being found out who pays for the consultation. */
  triageGlobalLoading: boolean;
};

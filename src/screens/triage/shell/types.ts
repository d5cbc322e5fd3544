/** The props of every step of the triage. */
export type StepProps = {
  nextStep: () => void;
  /** Returns to the review, for a step that was opened from there. */
  returnToResume: () => void;
  /** Whether the app is checking who pays for the consultation. */
  triageGlobalLoading: boolean;
};

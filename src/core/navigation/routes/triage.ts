import type { ChosenAttendance, ProfessionalTypeParams } from './attendance';

/** The triage before an immediate consultation, and the payment. */
export type TriageRoutes = {
  TriageWelcome: ProfessionalTypeParams;
  /** `alreadyFilledTriage`: opens the review first, because the triage was filled in before. */
  Triage: { alreadyFilledTriage?: boolean };
  TriagePayment: { attendanceData: ChosenAttendance };
  UpdateUserData: { isTriage?: boolean; professionalTypeLabel?: string };
  TriageSuccess: undefined;
  SatisfactionSurvey: { fromWaitingRoom?: boolean } | undefined;
};

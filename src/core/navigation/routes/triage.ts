import type { ChosenAttendance, ProfessionalTypeParams } from './attendance';

/** What a doctor wants to know before an immediate consultation, and how it is paid for. */
export type TriageRoutes = {
  TriageWelcome: ProfessionalTypeParams;
  /** Filled in before: the review comes first. */
  Triage: { alreadyFilledTriage?: boolean };
  TriagePayment: { attendanceData: ChosenAttendance };
  UpdateUserData: { isTriage?: boolean; professionalTypeLabel?: string };
  TriageSuccess: undefined;
  SatisfactionSurvey: { fromWaitingRoom?: boolean } | undefined;
};

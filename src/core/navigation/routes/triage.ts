import type { ChosenAttendance, ProfessionalTypeParams } from './attendance';
import type { Open } from './open';

/** What a doctor wants to know before an immediate consultation, and how it is paid for. */
export type TriageRoutes = {
  TriageWelcome: ProfessionalTypeParams;
  Triage: Open;
  TriagePayment: { attendanceData: ChosenAttendance };
  UpdateUserData: { isTriage: boolean; professionalTypeLabel?: string };
  TriageSuccess: Open;
  SatisfactionSurvey: Open;
};

import type { Open } from './open';

/** What a doctor wants to know before an immediate consultation, and how it is paid for. */
export type TriageRoutes = {
  TriageWelcome: Open;
  Triage: Open;
  TriagePayment: Open;
  UpdateUserData: Open;
  TriageSuccess: Open;
  SatisfactionSurvey: Open;
};

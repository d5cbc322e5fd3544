import type { ApsTeamMember } from '@/core/api/types';
import type { Open } from './open';

/** The primary-care team, lab exams and the partners' programmes. */
export type CareRoutes = {
  HealthHome: undefined;
  ApsTeam: undefined;
  ApsProfessionalProfile: { professionalData: ApsTeamMember; hideButton?: boolean };
  ApsSurveyStart: undefined;
  ApsSurvey: undefined;
  ConnectLabForm: Open;
  Noctali: { id: number };
  PartnerVideos: Open;
};

/** Well-being, which opens over the home. */
export type WellBeingRoutes = {
  MaternalSupportStart: Open;
  MaternalSupportOptions: Open;
  SupportOptions: Open;
  PregnancyeCarrer: Open;
  Template: Open;
  Burnout: Open;
  Quiz: Open;
};

import type { ApsTeamMember, PartnerVideo } from '@/core/api/types';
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
  PartnerVideos: { data?: { videos?: PartnerVideo[] }; from?: string };
};

/** Well-being, which opens over the home. */
export type WellBeingRoutes = {
  MaternalSupportStart: undefined;
  MaternalSupportOptions: undefined;
  /** The topic's number. */
  SupportOptions: { paramKey: number };
  PregnancyeCarrer: undefined;
  Template: undefined;
  Burnout: undefined;
  Quiz: undefined;
};

import type { ApsTeamMember, PartnerVideo } from '@/core/api/types';
import type { AnyParams } from './anyParams';

/** The primary-care team, laboratory exams and the programmes of partners. */
export type CareRoutes = {
  HealthHome: undefined;
  ApsTeam: undefined;
  ApsProfessionalProfile: { professionalData: ApsTeamMember; hideButton?: boolean };
  ApsSurveyStart: undefined;
  ApsSurvey: undefined;
  ConnectLabForm: AnyParams;
  Noctali: { id: number };
  PartnerVideos: { data?: { videos?: PartnerVideo[] }; from?: string };
};

/** The well-being screens, which open above the home screen. */
export type WellBeingRoutes = {
  MaternalSupportStart: undefined;
  MaternalSupportOptions: undefined;
  /** `paramKey`: the number of the topic. */
  SupportOptions: { paramKey: number };
  PregnancyeCarrer: undefined;
  Template: undefined;
  Burnout: undefined;
  Quiz: undefined;
};

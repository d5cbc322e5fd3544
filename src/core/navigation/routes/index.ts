import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Appointment, QueueEntry } from '@/core/api/types';
import type { Way } from '@/core/codes/attendance';
import type { AppointmentsRoutes } from './appointments';
import type { AttendanceRoutes, IntakeData, ProfessionalTypeParams, QueueRedirectParams } from './attendance';
import type { AuthRoutes } from './auth';
import type { CallRoutes } from './call';
import type { CareRoutes, WellBeingRoutes } from './care';
import type { Open } from './open';
import type { RatingRoutes } from './rating';
import type { SchedulingRoutes } from './scheduling';
import type { TriageRoutes } from './triage';

export type { AppointmentsRoutes, AuthRoutes, IntakeData, QueueRedirectParams };

/** What the support chat is opened with. */
export type SupportParams = {
  produtos?: string;
  altaPrioridade?: boolean;
  /** The patient waits below the chat, and has to find her waiting room again. */
  isAboveRoom?: boolean;
};

/** The tabs' names are texts and change with the language. */
type TabRoutes = Record<string, Open>;

/** What the home begins to book when it comes to the front: a type of professional, or the one of a former appointment. */
export type BookingWish = { professionalTypeId?: string } | { professionalOf: Appointment | QueueEntry };

type HomeParams = Partial<NavigatorScreenParams<TabRoutes>> & { booking?: BookingWish } & Record<
    string,
    unknown
  >;

/** The signed-in side, above its tabs. */
export type HomeRoutes = AttendanceRoutes &
  TriageRoutes &
  SchedulingRoutes &
  CareRoutes & {
    BottomTabs: HomeParams | undefined;
    RedirectScreen: { id: number; linkPartner?: string };
    OQWebview: { url: string; isVelmora?: boolean };
  };

export type RootRoutes = CallRoutes &
  RatingRoutes &
  WellBeingRoutes & {
    Splash: undefined;
    CodePushUpdateScreen: undefined;
    Auth: NavigatorScreenParams<AuthRoutes>;
    Home: NavigatorScreenParams<HomeRoutes> | undefined;
    AppointmentGuide: QueueRedirectParams | undefined;
    MyAppointments: NavigatorScreenParams<AppointmentsRoutes>;
    FAQ: { profileScreen?: boolean } | undefined;
    Access: ProfessionalTypeParams & { way: Way; paymentData?: IntakeData };
    ConfirmContactInfo: undefined;
    Zendesk: SupportParams | undefined;
  };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootRoutes {}
  }
}

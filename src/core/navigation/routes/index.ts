import type { NavigatorScreenParams } from '@react-navigation/native';
import type { Appointment, QueueEntry } from '@/core/api/types';
import type { Way } from '@/core/codes/attendance';
import type { AnyParams } from './anyParams';
import type { AppointmentsRoutes } from './appointments';
import type { AttendanceRoutes, IntakeData, ProfessionalTypeParams, QueueRedirectParams } from './attendance';
import type { AuthRoutes } from './auth';
import type { CallRoutes } from './call';
import type { CareRoutes, WellBeingRoutes } from './care';
import type { RatingRoutes } from './rating';
import type { SchedulingRoutes } from './scheduling';
import type { TriageRoutes } from './triage';

export type { AppointmentsRoutes, AuthRoutes, IntakeData, QueueRedirectParams };

/** Parameters of the support chat. */
export type SupportParams = {
  produtos?: string;
  altaPrioridade?: boolean;
  /** Whether the waiting room is below the chat. The patient must be able to return to it. */
  isAboveRoom?: boolean;
};

/** The names of the tabs are translated texts, so they depend on the language. */
type TabRoutes = Record<string, AnyParams>;

/**
 * The booking that the home screen starts when it opens: with a type of professional, or with the professional of an
 * earlier appointment.
 */
export type RequestedBooking = { professionalTypeId?: string } | { professionalOf: Appointment | QueueEntry };

type HomeParams = Partial<NavigatorScreenParams<TabRoutes>> & { booking?: RequestedBooking } & Record<
    string,
    unknown
  >;

/** The screens of signed-in patients, above the home tabs. */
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

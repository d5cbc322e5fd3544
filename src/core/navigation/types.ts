import type { NavigatorScreenParams } from '@react-navigation/native';
import type { TorvixParams, VonageParams } from '@/flows/admission/types';
import type {
  ChangePasswordParams,
  LoginParams,
  MfaParams,
  MultiprofileParams,
  TermsOfUseParams,
} from '@/screens/auth/types';

/** The parameters of screens whose own module does not name them. */
type Open = Record<string, unknown> | undefined;

/** Where the patient's attendance road leads after the guide. */
export type QueueRedirectParams = {
  professionalTypeLabel?: string;
  professionalTypeId?: string | number;
  professionalSpecialty?: string;
  professionalName?: string;
  imgProfile?: string;
  idAttendance?: string;
  way?: string;
  scheduledNoPreference?: boolean;
  paymentMethod?: string;
};

export type AuthRoutes = {
  UserActivation: Open;
  SelectClinic: Open;
  DataConfirmation: Open;
  RegisterPassword: Open;
  CodeConfirmation: Open;
  DataConfirmationForm: Open;
  BirthdayConfirmation: Open;
  SelectDependents: Open;
  SelectDependentAccount: Open;
  TermsConfirmation: Open;
  ActivationSuccess: Open;
  NewSignup: Open;
  NewSignupFlow: Open;
  UpdateSignupData: Open;
  SignupSuccess: Open;
  SignupFailure: Open;
  Login: LoginParams | undefined;
  ForgotPassword: Open;
  Profile: Open;
  ChangePassword: ChangePasswordParams | undefined;
  PersonalInformation: Open;
  Multiprofile: MultiprofileParams | undefined;
  MFA: MfaParams | undefined;
  TermsOfUse: TermsOfUseParams | undefined;
  VerifyEmail: { email: string };
  AddCard: Open;
  MyCards: Open;
};

/** The tabs' names are texts and change with the language. */
type TabRoutes = Record<string, Open>;

export type HomeRoutes = {
  HealthHome: Open;
  RedirectScreen: Open;
  ApsTeam: Open;
  ApsProfessionalProfile: Open;
  ApsSurveyStart: Open;
  ApsSurvey: Open;
  TriageWelcome: Open;
  Triage: Open;
  TriagePayment: Open;
  UserDataWithoutCRM: Open;
  UpdateUserData: Open;
  ConfirmationAttendance: Open;
  TriageSuccess: Open;
  SatisfactionSurvey: Open;
  BottomTabs: (Partial<NavigatorScreenParams<TabRoutes>> & Record<string, unknown>) | undefined;
  ConnectLabForm: Open;
  AttachedItems: Open;
  SaveBasicInformations: Open;
  ChooseAttendance: Open;
  CallTest: Open;
  AttendanceAttachment: Open;
  ImagesAttached: Open;
  Symptoms: Open;
  StrongSymptoms: Open;
  Medicines: Open;
  SelectCNU: Open;
  WaitingRoom: QueueRedirectParams | undefined;
  HasPreference: Open;
  Specialties: Open;
  Professionals: Open;
  Schedule: Open;
  Attachment: Open;
  ContactData: Open;
  SchedulePayment: Open;
  Cnu: Open;
  Confirmation: Open;
  Resume: Open;
  FirstAttendance: Open;
  AddMedicines: Open;
  WaitingRoomScheduled: QueueRedirectParams | undefined;
  Noctali: Open;
  PartnerVideos: Open;
  OQWebview: Open;
};

export type RootRoutes = {
  Splash: undefined;
  CodePushUpdateScreen: undefined;
  Benefits: Open;
  Benefit: Open;
  BenefitsFAQ: Open;
  Auth: NavigatorScreenParams<AuthRoutes>;
  Home: NavigatorScreenParams<HomeRoutes> | undefined;
  MyAppointments: Open;
  MaternalSupportStart: Open;
  MaternalSupportOptions: Open;
  SupportOptions: Open;
  PregnancyeCarrer: Open;
  Template: Open;
  Burnout: Open;
  Quiz: Open;
  FAQ: Open;
  Access: Open;
  ConfirmContactInfo: Open;
  RateUs: Open;
  RateProfessional: Open;
  CannotConsult: Open;
  RateOurPlatform: Open;
  RecommendProfessional: Open;
  RecommendOurPlatform: Open;
  RateFinished: Open;
  AppointmentGuide: QueueRedirectParams | undefined;
  Vonage: VonageParams;
  Torvix: TorvixParams;
  CallManager: Open;
  Zendesk: Open;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RootRoutes {}
  }
}

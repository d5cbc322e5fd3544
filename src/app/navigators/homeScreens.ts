import type { HomeRoutes } from '@/core/navigation';
import { BottomTabs } from './BottomTabs';
import { onFirstOpening } from './onFirstOpening';
import type { ScreensOf } from './screensOf';

/** The screens of a signed-in patient: the tabs, and everything on the way to a consultation. */
export const homeScreens: ScreensOf<HomeRoutes> = {
  HealthHome: onFirstOpening(() => import('@/screens/well-being/hub/HealthHome')),
  RedirectScreen: onFirstOpening(() => import('@/screens/well-being/redirect/RedirectScreen')),
  ApsTeam: onFirstOpening(() => import('@/screens/care-team/team/ApsTeam')),
  ApsProfessionalProfile: onFirstOpening(() => import('@/screens/care-team/profile/ApsProfessionalProfile')),
  ApsSurveyStart: onFirstOpening(() => import('@/screens/care-team/survey-start/ApsSurveyStart')),
  ApsSurvey: onFirstOpening(() => import('@/screens/care-team/survey/ApsSurvey')),
  TriageWelcome: onFirstOpening(() => import('@/screens/triage/welcome/TriageWelcome')),
  Triage: onFirstOpening(() => import('@/screens/triage/shell/Triage')),
  TriagePayment: onFirstOpening(() => import('@/screens/checkout/immediate/TriagePayment')),
  UserDataWithoutCRM: onFirstOpening(
    () => import('@/screens/attendance/data-confirmation/UserDataWithoutCRM'),
  ),
  UpdateUserData: onFirstOpening(() => import('@/screens/triage/contact/UpdateUserData')),
  ConfirmationAttendance: onFirstOpening(() => import('@/screens/attendance/summary/ConfirmationAttendance')),
  TriageSuccess: onFirstOpening(() => import('@/screens/triage/survey/TriageSuccess')),
  SatisfactionSurvey: onFirstOpening(() => import('@/screens/triage/survey/SatisfactionSurvey')),
  BottomTabs: BottomTabs,
  ConnectLabForm: onFirstOpening(() => import('@/screens/lab-exams/connect/ConnectLabForm')),
  AttachedItems: onFirstOpening(() => import('@/screens/attendance/attached-items/AttachedItems')),
  SaveBasicInformations: onFirstOpening(
    () => import('@/screens/attendance/basic-data/SaveBasicInformations'),
  ),
  ChooseAttendance: onFirstOpening(() => import('@/screens/attendance/choice/ChooseAttendance')),
  CallTest: onFirstOpening(() => import('@/screens/attendance/call-test/CallTest')),
  AttendanceAttachment: onFirstOpening(() => import('@/screens/intake/files/AttendanceAttachment')),
  ImagesAttached: onFirstOpening(() => import('@/screens/intake/images-attached/ImagesAttached')),
  Symptoms: onFirstOpening(() => import('@/screens/intake/symptoms/IntakeSymptoms')),
  StrongSymptoms: onFirstOpening(() => import('@/screens/intake/symptoms/StrongSymptoms')),
  Medicines: onFirstOpening(() => import('@/screens/intake/medicines/Medicines')),
  SelectCNU: onFirstOpening(() => import('@/screens/attendance/card-choice/SelectCNU')),
  WaitingRoom: onFirstOpening(() => import('@/screens/attendance/waiting-room/queue/WaitingRoom')),
  HasPreference: onFirstOpening(() => import('@/screens/scheduling/preference/HasPreference')),
  Specialties: onFirstOpening(() => import('@/screens/scheduling/specialties/Specialties')),
  Professionals: onFirstOpening(() => import('@/screens/scheduling/professionals/Professionals')),
  Schedule: onFirstOpening(() => import('@/screens/scheduling/schedule/Schedule')),
  Attachment: onFirstOpening(() => import('@/screens/scheduling/files/ScheduleAttachment')),
  ContactData: onFirstOpening(() => import('@/screens/scheduling/contact-data/ContactData')),
  SchedulePayment: onFirstOpening(() => import('@/screens/checkout/booking/SchedulePayment')),
  Cnu: onFirstOpening(() => import('@/screens/scheduling/card/Cnu')),
  Confirmation: onFirstOpening(() => import('@/screens/scheduling/confirmation/ScheduleConfirmation')),
  Resume: onFirstOpening(() => import('@/screens/scheduling/summary/ScheduleResume')),
  FirstAttendance: onFirstOpening(() => import('@/screens/scheduling/first-attendance/FirstAttendance')),
  AddMedicines: onFirstOpening(() => import('@/screens/intake/medicines/AddMedicines')),
  WaitingRoomScheduled: onFirstOpening(
    () => import('@/screens/attendance/waiting-room/appointment/WaitingRoomScheduled'),
  ),
  Noctali: onFirstOpening(() => import('@/screens/well-being/sleep-code/Noctali')),
  PartnerVideos: onFirstOpening(() => import('@/screens/well-being/courses/PartnerVideos')),
  OQWebview: onFirstOpening(() => import('@/screens/web-office/OQWebview')),
};

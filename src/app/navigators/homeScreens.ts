import type { HomeRoutes } from '@/core/navigation';
import { BottomTabs } from './BottomTabs';
import { onFirstOpening } from './onFirstOpening';
import type { ScreensOf } from './screensOf';

const Placeholder = onFirstOpening(() => import('@/screens/placeholder/Placeholder'));

/** The signed-in shell and the road to a consultation. */
export const homeScreens: ScreensOf<HomeRoutes> = {
  HealthHome: Placeholder,
  RedirectScreen: Placeholder,
  ApsTeam: Placeholder,
  ApsProfessionalProfile: Placeholder,
  ApsSurveyStart: Placeholder,
  ApsSurvey: Placeholder,
  TriageWelcome: Placeholder,
  Triage: Placeholder,
  TriagePayment: Placeholder,
  UserDataWithoutCRM: Placeholder,
  UpdateUserData: Placeholder,
  ConfirmationAttendance: Placeholder,
  TriageSuccess: Placeholder,
  SatisfactionSurvey: Placeholder,
  BottomTabs: BottomTabs,
  ConnectLabForm: Placeholder,
  AttachedItems: Placeholder,
  SaveBasicInformations: Placeholder,
  ChooseAttendance: Placeholder,
  CallTest: Placeholder,
  AttendanceAttachment: Placeholder,
  ImagesAttached: Placeholder,
  Symptoms: Placeholder,
  StrongSymptoms: Placeholder,
  Medicines: Placeholder,
  SelectCNU: Placeholder,
  WaitingRoom: onFirstOpening(() => import('@/screens/attendance/waiting-room/WaitingRoom')),
  HasPreference: onFirstOpening(() => import('@/screens/scheduling/preference/HasPreference')),
  Specialties: onFirstOpening(() => import('@/screens/scheduling/specialties/Specialties')),
  Professionals: onFirstOpening(() => import('@/screens/scheduling/professionals/Professionals')),
  Schedule: onFirstOpening(() => import('@/screens/scheduling/schedule/Schedule')),
  Attachment: Placeholder,
  ContactData: Placeholder,
  SchedulePayment: Placeholder,
  Cnu: Placeholder,
  Confirmation: Placeholder,
  Resume: Placeholder,
  FirstAttendance: onFirstOpening(() => import('@/screens/scheduling/first-attendance/FirstAttendance')),
  AddMedicines: Placeholder,
  WaitingRoomScheduled: onFirstOpening(
    () => import('@/screens/attendance/waiting-room/WaitingRoomScheduled'),
  ),
  Noctali: Placeholder,
  PartnerVideos: Placeholder,
  OQWebview: onFirstOpening(() => import('@/screens/web-office/OQWebview')),
};

import type { RootRoutes } from '@/core/navigation';
import { Splash } from '../startup/Splash';
import { AuthStack } from './AuthStack';
import { onFirstOpening } from './onFirstOpening';
import type { ScreensOf } from './screensOf';

/** The screens of the root stack, from the splash screen to the support chat. */
export const rootScreens: ScreensOf<RootRoutes> = {
  Splash: Splash,
  CodePushUpdateScreen: onFirstOpening(() => import('../startup/CodePushUpdateScreen')),
  Auth: AuthStack,
  Home: onFirstOpening(() => import('./HomeStack')),
  MyAppointments: onFirstOpening(() => import('./AppointmentsStack')),
  MaternalSupportStart: onFirstOpening(() => import('@/screens/well-being/motherhood/MaternalSupport')),
  MaternalSupportOptions: onFirstOpening(() => import('@/screens/well-being/motherhood/MaternalOptions')),
  SupportOptions: onFirstOpening(() => import('@/screens/well-being/motherhood/SupportOptions')),
  PregnancyeCarrer: onFirstOpening(() => import('@/screens/well-being/motherhood/PregnancyeCarrer')),
  Template: onFirstOpening(() => import('@/screens/well-being/plan/Template')),
  Burnout: onFirstOpening(() => import('@/screens/well-being/motherhood/Burnout')),
  Quiz: onFirstOpening(() => import('@/screens/well-being/quiz/Quiz')),
  FAQ: onFirstOpening(() => import('@/screens/support/help/Faq')),
  Access: onFirstOpening(() => import('@/screens/intake/permissions/Access')),
  ConfirmContactInfo: onFirstOpening(() => import('@/components/contact-info/ConfirmContactInfo')),
  RateUs: onFirstOpening(() => import('@/screens/rating/rate-us/RateUs')),
  RateProfessional: onFirstOpening(() => import('@/screens/rating/star-rating/RateProfessional')),
  CannotConsult: onFirstOpening(() => import('@/screens/rating/cannot-consult/CannotConsult')),
  RateOurPlatform: onFirstOpening(() => import('@/screens/rating/star-rating/RateOurPlatform')),
  RecommendProfessional: onFirstOpening(() => import('@/screens/rating/recommend/RecommendProfessional')),
  RecommendOurPlatform: onFirstOpening(() => import('@/screens/rating/recommend/RecommendOurPlatform')),
  RateFinished: onFirstOpening(() => import('@/screens/rating/finished/RateFinished')),
  AppointmentGuide: onFirstOpening(() => import('@/screens/attendance/appointment-guide/AppointmentGuide')),
  Vonage: onFirstOpening(() => import('@/screens/call/video-call/VideoCall')),
  Torvix: onFirstOpening(() => import('@/screens/call/web-room/WebRoom')),
  CallManager: onFirstOpening(() => import('@/screens/call/incoming-call/CallManager')),
  Zendesk: onFirstOpening(() => import('@/screens/support/chat/Zendesk')),
};

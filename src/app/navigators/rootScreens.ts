import type { RootRoutes } from '@/core/navigation';
import { Splash } from '../startup/Splash';
import { AuthStack } from './AuthStack';
import { lazyScreen } from './lazyScreen';
import type { ScreensOf } from './screensOf';

/** The screens of the root stack, from the splash screen to the support chat. */
export const rootScreens: ScreensOf<RootRoutes> = {
  Splash: Splash,
  CodePushUpdateScreen: lazyScreen(() => import('../startup/CodePushUpdateScreen')),
  Auth: AuthStack,
  Home: lazyScreen(() => import('./HomeStack')),
  MyAppointments: lazyScreen(() => import('./AppointmentsStack')),
  MaternalSupportStart: lazyScreen(() => import('@/screens/well-being/motherhood/MaternalSupport')),
  MaternalSupportOptions: lazyScreen(() => import('@/screens/well-being/motherhood/MaternalOptions')),
  SupportOptions: lazyScreen(() => import('@/screens/well-being/motherhood/SupportOptions')),
  PregnancyeCarrer: lazyScreen(() => import('@/screens/well-being/motherhood/PregnancyeCarrer')),
  Template: lazyScreen(() => import('@/screens/well-being/plan/Template')),
  Burnout: lazyScreen(() => import('@/screens/well-being/motherhood/Burnout')),
  Quiz: lazyScreen(() => import('@/screens/well-being/quiz/Quiz')),
  FAQ: lazyScreen(() => import('@/screens/support/help/Faq')),
  Access: lazyScreen(() => import('@/screens/intake/permissions/Access')),
  ConfirmContactInfo: lazyScreen(() => import('@/components/contact-info/ConfirmContactInfo')),
  RateUs: lazyScreen(() => import('@/screens/rating/rate-us/RateUs')),
  RateProfessional: lazyScreen(() => import('@/screens/rating/star-rating/RateProfessional')),
  CannotConsult: lazyScreen(() => import('@/screens/rating/cannot-consult/CannotConsult')),
  RateOurPlatform: lazyScreen(() => import('@/screens/rating/star-rating/RateOurPlatform')),
  RecommendProfessional: lazyScreen(() => import('@/screens/rating/recommend/RecommendProfessional')),
  RecommendOurPlatform: lazyScreen(() => import('@/screens/rating/recommend/RecommendOurPlatform')),
  RateFinished: lazyScreen(() => import('@/screens/rating/finished/RateFinished')),
  AppointmentGuide: lazyScreen(() => import('@/screens/attendance/appointment-guide/AppointmentGuide')),
  Vonage: lazyScreen(() => import('@/screens/call/video-call/VideoCall')),
  Torvix: lazyScreen(() => import('@/screens/call/web-room/WebRoom')),
  CallManager: lazyScreen(() => import('@/screens/call/incoming-call/CallManager')),
  Zendesk: lazyScreen(() => import('@/screens/support/chat/Zendesk')),
};

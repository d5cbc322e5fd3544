export { finishedAppointments, personalDataForm, profileChoice, startTab } from './destinations';
export { goHome } from './goHome';
export {
  callRoute,
  currentScreens,
  isCalled,
  isCallRinging,
  isInCall,
  navigate,
  navigationRef,
  openOnTop,
  watchRoutes,
} from './navigationRef';
export { openScheduledBooking } from './openScheduledBooking';
export { preventGoBack } from './preventGoBack';
export {
  openSupport,
  resetToActivation,
  resetToFreshHome,
  resetToHome,
  resetToLogin,
  resetToSupport,
  resetToTarget,
} from './resets';
export { returnToScreen } from './returnToScreen';
export type {
  AppointmentsRoutes,
  AuthRoutes,
  HomeRoutes,
  QueueRedirectParams,
  RequestedBooking,
  RootRoutes,
  SupportParams,
} from './routes';
export { isWhiteLabel, tabNames } from './tabNames';
export { useBackGuard } from './useBackGuard';
export { useIsCalled } from './useIsCalled';
export { useNavigationEffect } from './useNavigationEffect';
export { useOnceInFront } from './useOnceInFront';
export { type ScreenNavigation, useScreen } from './useScreen';
export { useWhileInFront } from './useWhileInFront';

export { isInCall, navigate, navigationRef } from './navigationRef';
export { openScheduledBooking } from './openScheduledBooking';
export { preventGoBack } from './preventGoBack';
export {
  homeReset,
  resetToFreshHome,
  resetToHome,
  resetToLogin,
  resetToSupport,
  resetToTarget,
  supportReset,
  targetReset,
} from './resets';
export { returnToScreen } from './returnToScreen';
export { isWhiteLabel, tabNames } from './tabNames';
export type { AuthRoutes, HomeRoutes, QueueRedirectParams, RootRoutes, TabRoutes } from './types';

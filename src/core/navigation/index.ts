export { navigate, navigationRef } from './navigationRef';
export { openScheduledBooking } from './openScheduledBooking';
export { preventGoBack } from './preventGoBack';
export { homeReset, resetToHome, resetToSupport, resetToTarget, supportReset, targetReset } from './resets';
export { returnToScreen } from './returnToScreen';
export type { AuthRoutes, HomeRoutes, QueueRedirectParams, RootRoutes, TabRoutes } from './types';

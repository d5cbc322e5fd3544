import { navigationRef, type RequestedBooking } from '@/core/navigation';

/**
 * Opens the home screen, where a booking begins. This closes the waiting room of a consultation that is over, and the
 * home screen first deletes the data of an earlier booking.
 */
export const bookFromHome = (booking: RequestedBooking) =>
  navigationRef.navigate('Home', { screen: 'BottomTabs', params: { booking } });

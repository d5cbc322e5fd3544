import { type BookingWish, navigationRef } from '@/core/navigation';

/**
 * Leads home, where the booking begins. That leaves the room of a consultation that is over, and the home forgets
 * an earlier booking first.
 */
export const bookFromHome = (booking: BookingWish) =>
  navigationRef.navigate('Home', { screen: 'BottomTabs', params: { booking } });

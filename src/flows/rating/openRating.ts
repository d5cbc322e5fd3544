import { resetToTarget } from '@/core/navigation';
import type { RatedAttendance } from '@/core/navigation/routes/rating';

/**
 * Asks for a rating once a consultation is over: its call or waiting room does not stay below, so that the way
 * back leads home.
 */
export const openRating = (appointmentDetail: RatedAttendance) =>
  resetToTarget({ name: 'RateUs', params: { appointmentDetail } });

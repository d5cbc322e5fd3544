import { resetToTarget } from '@/core/navigation';
import type { RatedAttendance } from '@/core/navigation/routes/rating';

/**
 * Opens the rating after a consultation. The call and the waiting room are closed, so that the way back leads to
 * the home screen.
 */
export const openRating = (appointmentDetail: RatedAttendance) =>
  resetToTarget({ name: 'RateUs', params: { appointmentDetail } });

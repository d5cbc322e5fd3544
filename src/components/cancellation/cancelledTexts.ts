import type { TextKey } from '@/locales/types';

type Situation = {
  /** The clinic takes bookings for the type of professional. */
  isBookingOffered: boolean;
  isFree: boolean;
  /** A booked appointment, not a place in the queue. */
  scheduled: boolean;
};

const texts = 'components:modalReschedule';

/** What the patient reads above and below the drawing, once her consultation is cancelled. */
export function cancelledTexts({ isBookingOffered, isFree, scheduled }: Situation): [TextKey, TextKey] {
  if (isBookingOffered) {
    const messages = `${texts}.cancellationMessages` as const;
    return scheduled
      ? [`${messages}.byUserScheduled${isFree ? 'Free' : ''}`, `${texts}.textWarningScheduledTwo`]
      : [`${messages}.byUser${isFree ? 'Free' : ''}`, `${texts}.textWarningWaitingRoomTwo`];
  }
  if (!isFree) return [`${texts}.canceledSuccessText`, `${texts}.canceledSuccessText`];
  return [
    scheduled ? `${texts}.textWarningScheduled` : `${texts}.canceledSuccessFree`,
    `${texts}.canceledSuccessFree`,
  ];
}

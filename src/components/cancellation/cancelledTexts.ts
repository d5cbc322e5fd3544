import type { TextKey } from '@/locales/types';

type Situation = {
  /** Whether the clinic takes bookings for this type of professional. */
  isBookingOffered: boolean;
  isFree: boolean;
  /** Set for a booked appointment, not for a place in the queue. */
  scheduled: boolean;
};

const texts = 'components:modalReschedule';

/**
 * The texts above and below the drawing, after the patient has cancelled a consultation. The second one offers a new
 * booking. If the clinic takes none, it only repeats the confirmation.
 */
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

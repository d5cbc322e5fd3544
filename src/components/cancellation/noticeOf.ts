import { AttendanceStatus } from '@/core/codes/attendance';
import type { TextKey } from '@/locales/types';

export type Situation = {
  status?: string;
  /** Set if the notice is about several appointments. */
  isAboutSeveral: boolean;
  /** Set for a booked appointment, not for a place in the queue. */
  scheduled: boolean;
  isFree: boolean;
  /** Whether the clinic takes bookings for this type of professional. */
  isBookingOffered: boolean;
  canRate: boolean;
};

export type Notice = {
  title: TextKey;
  drawing: 'late' | 'professional' | 'other';
  texts: TextKey[];
  button: 'book' | 'rate' | 'understood';
  link?: 'home' | 'appointments';
};

const texts = 'components:modalReschedule.cancellationMessages';

/** Texts and buttons of the notice that a consultation was cancelled by the professional or the platform. */
export function noticeOf(situation: Situation): Notice {
  const { isAboutSeveral, scheduled, isBookingOffered, canRate } = situation;
  const title: TextKey = isAboutSeveral
    ? `${texts}.canceledManyAppointments`
    : 'home:immediateAttendance.appointmentWasCanceled.scheduledCancel';
  const content = { title, ...reasonFor(situation) };
  if (!isBookingOffered || !scheduled) return { ...content, button: 'understood' };
  if (canRate) return { ...content, button: 'rate' };
  return { ...content, button: 'book', link: isAboutSeveral ? 'appointments' : 'home' };
}

function reasonFor(situation: Situation): Pick<Notice, 'drawing' | 'texts'> {
  const { status, isAboutSeveral, scheduled, isBookingOffered } = situation;
  const free = situation.isFree ? 'Free' : '';
  if (status === AttendanceStatus.ATEND_CANC_ATRASO) {
    const late = `${texts}.byLateUser${free}` as const;
    return { drawing: 'late', texts: isBookingOffered ? [late, `${texts}.secondaryMsg`] : [late] };
  }
  if (status !== AttendanceStatus.ATEND_CANC_MEDICO) return { drawing: 'other', texts: [] };

  const byDoctor = `${texts}.byDoctor${free}` as const;
  if (isBookingOffered) {
    return {
      drawing: 'professional',
      texts: isAboutSeveral
        ? [`${texts}.byDoctorManySchedules${free}`, `${texts}.secondaryNewAppointment`]
        : [byDoctor, `${texts}.secondaryMsgWithoutPayment`],
    };
  }
  return {
    drawing: 'professional',
    texts: scheduled ? [byDoctor, `${texts}.secondaryMsgSchedule`] : [byDoctor],
  };
}

import type { ProfessionalDetail } from '@/core/api/types';
import { store } from '@/store';
import {
  type ProfessionalData,
  storeAttendanceData,
  storeProfessionalData,
  storeProfessionalDetails,
  storeRescheduleAppointmentToken,
} from '@/store/slices/scheduled';
import type { AttendanceData } from '@/store/types';

type Beginning = {
  /** Empty while the patient has nobody in mind yet. */
  professional: ProfessionalData;
  details?: ProfessionalDetail | null;
  /** Missing where an earlier step has stored it. */
  attendance?: AttendanceData;
  /** Names the appointment that is to move. Without it the booking makes a new one. */
  moves?: string;
};

/**
 * Fills what the route "Schedule" and all after it read. Nothing stays of a booking that was given up: a new one
 * would move the appointment that the former one was about.
 */
export function beginBooking({ professional, details, attendance, moves = '' }: Beginning) {
  store.dispatch(storeRescheduleAppointmentToken(moves));
  store.dispatch(storeProfessionalData(professional));
  store.dispatch(storeProfessionalDetails(details ?? {}));
  if (attendance) store.dispatch(storeAttendanceData(attendance));
}

import type { Appointment } from '@/core/api/types';
import type { AttendanceRoutes } from './attendance';

/** Which list an appointment comes from. */
export type AppointmentList = 'scheduled' | 'finished' | 'canceled';

export type DetailsRouteParams = {
  /** Some openers know its id only. */
  appointment: Appointment;
  type: AppointmentList;
  /** A mailed link asks whether she will come. */
  isConfirmSchedule?: boolean;
  /** A mailed link wants to cancel it. */
  magicCancel?: boolean;
  /** Opens on the files. */
  showAttachments?: boolean;
};

/** What lies under the root's "MyAppointments". */
export type AppointmentsRoutes = { Details: DetailsRouteParams } & Pick<AttendanceRoutes, 'AttachedItems'>;

/** What a link, or another screen, hands to the tab with the lists. */
export type AppointmentsTabParams = {
  /** 0 booked, 1 finished, 2 cancelled. */
  index?: number;
  appointmentIdMagicLink?: string;
  isConfirmSchedule?: boolean;
};

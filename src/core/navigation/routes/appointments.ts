import type { Appointment } from '@/core/api/types';
import type { AttendanceRoutes } from './attendance';

/** The list that an appointment comes from. */
export type AppointmentList = 'scheduled' | 'finished' | 'canceled';

export type DetailsRouteParams = {
  /** Some callers pass only the id of the appointment. */
  appointment: Appointment;
  type: AppointmentList;
  /** Set by a mailed link that asks whether the patient will come. */
  isConfirmSchedule?: boolean;
  /** Set by a mailed link that cancels the appointment. */
  magicCancel?: boolean;
  /** Shows the files first. */
  showAttachments?: boolean;
};

/** The screens of the stack "MyAppointments". */
export type AppointmentsRoutes = { Details: DetailsRouteParams } & Pick<AttendanceRoutes, 'AttachedItems'>;

/** Parameters of the tab with the lists of appointments. */
export type AppointmentsTabParams = {
  /** 0: scheduled, 1: finished, 2: cancelled */
  index?: number;
  appointmentIdMagicLink?: string;
  isConfirmSchedule?: boolean;
};

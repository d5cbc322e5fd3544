import type { Open } from './open';

/** The booking of an appointment, step by step. */
export type SchedulingRoutes = {
  HasPreference: Open;
  Specialties: Open;
  Professionals: Open;
  FirstAttendance: Open;
  Schedule: Open;
  Attachment: Open;
  ContactData: Open;
  Cnu: Open;
  SchedulePayment: Open;
  Confirmation: Open;
  Resume: Open;
};

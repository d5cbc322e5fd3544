import type { Open } from './open';

/** The steps of booking an appointment. They read the earlier choices from the store. */
export type SchedulingRoutes = {
  /** `chooseRedirect`: the patient has already chosen between an immediate and a later consultation. */
  HasPreference: { chooseRedirect?: boolean } | undefined;
  Specialties: undefined;
  Professionals: undefined;
  FirstAttendance:
    | { textoPrimeiroAtendimento?: string; textoPrimeiroAtendimentoComplemento?: string }
    | undefined;
  Schedule: undefined;
  Attachment: Open;
  ContactData: undefined;
  Cnu: undefined;
  SchedulePayment: undefined;
  Confirmation: undefined;
  Resume: undefined;
};

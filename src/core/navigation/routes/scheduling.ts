import type { AnyParams } from './anyParams';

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
  Attachment: AnyParams;
  ContactData: undefined;
  Cnu: undefined;
  SchedulePayment: undefined;
  Confirmation: undefined;
  Resume: undefined;
};

import type { Open } from './open';

/** The booking of an appointment, step by step. The steps find what was chosen so far in the store. */
export type SchedulingRoutes = {
  /** `chooseRedirect`: the choice between now and later lies behind it. */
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

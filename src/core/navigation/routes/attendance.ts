import type { Open } from './open';

/** What the guide and the waiting rooms know of the attendance that they lead to. */
export type QueueRedirectParams = {
  professionalTypeLabel?: string;
  professionalTypeId?: string | number;
  professionalSpecialty?: string;
  professionalName?: string;
  imgProfile?: string;
  idAttendance?: string;
  way?: string;
  scheduledNoPreference?: boolean;
  paymentMethod?: string;
};

/** From the tap on a professional's card into the waiting room. */
export type AttendanceRoutes = {
  SaveBasicInformations: Open;
  ChooseAttendance: Open;
  CallTest: Open;
  SelectCNU: Open;
  UserDataWithoutCRM: Open;
  ConfirmationAttendance: Open;
  WaitingRoom: QueueRedirectParams | undefined;
  WaitingRoomScheduled: QueueRedirectParams | undefined;
  // The older intake.
  AttendanceAttachment: Open;
  AttachedItems: Open;
  ImagesAttached: Open;
  Symptoms: Open;
  StrongSymptoms: Open;
  Medicines: Open;
  AddMedicines: Open;
};

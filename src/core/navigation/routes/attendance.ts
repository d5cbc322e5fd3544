import type {
  AttachmentItem,
  Consultation,
  HealthPlanCard,
  Id,
  PatientDetails,
  ServiceRecord,
} from '@/core/api/types';
import type { Way } from '../../codes/attendance';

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
  /** The patient comes back from what she did while she waits. */
  fromWaitingRoom?: boolean;
};

/** The professional type that the patient wants to speak with, by its code and by the name that she saw. */
export type ProfessionalTypeParams = { professionalTypeId?: string; professionalTypeLabel?: string };

/** How the type's appointments are booked: with a professional of the patient's choice, or without one. */
type BookingWays = { manual?: boolean; automatic?: boolean };

export type ChooseAttendanceParams = ProfessionalTypeParams &
  BookingWays & {
    id?: string;
    atendimentoImediato?: boolean;
    atendimentoAgendado?: boolean;
    userId: string;
    clinicId: string;
  };

type SaveBasicInformationsParams = {
  selectedItem: ServiceRecord;
  userDetails: PatientDetails;
  userId: string;
  clinicId: string;
};

type CallTestParams = ProfessionalTypeParams & BookingWays & { userId?: string; clinicId?: string };

type SelectCNUParams = ProfessionalTypeParams &
  BookingWays & {
    cnu: HealthPlanCard[];
    isScheduled?: boolean;
    professionalId?: Id;
    hasPreference?: boolean;
  };

/** `professionalId` carries the name of the professional type. */
export type ChosenAttendance = { professionalTypeId?: string; professionalId?: string };

type ConfirmationAttendanceParams = {
  /** The patient comes from the triage, filled in or skipped. */
  fromTriage?: boolean;
  isImmediate?: boolean;
  /** Absent counts as true: paid, where the clinic takes payments. */
  hasPaymentHybridClinic?: boolean;
  cupomDesconto?: string;
  discount?: number;
  attendanceData?: ChosenAttendance;
};

/** What the older intake knows of the consultation that it is for. */
export type IntakeData = ProfessionalTypeParams & { userId?: Id; clinicId?: Id; cnu?: HealthPlanCard };

type IntakeParams = { paymentData: IntakeData };

/** From the tap on a professional's card into the waiting room. */
export type AttendanceRoutes = {
  SaveBasicInformations: SaveBasicInformationsParams;
  ChooseAttendance: ChooseAttendanceParams;
  /** Without parameters it tests for a booked appointment. */
  CallTest: CallTestParams | undefined;
  SelectCNU: SelectCNUParams;
  UserDataWithoutCRM: ProfessionalTypeParams;
  ConfirmationAttendance: ConfirmationAttendanceParams | undefined;
  WaitingRoom: QueueRedirectParams | undefined;
  WaitingRoomScheduled: QueueRedirectParams | undefined;
  // The older intake.
  AttendanceAttachment: IntakeParams & {
    /** She comes back from the question for camera and microphone, whatever she has answered. */
    isAsked?: boolean;
  };
  /** Picked files, which have no names yet. Their contents are read when they are sent. */
  AttachedItems: { items: AttachmentItem[]; consultation: Consultation };
  ImagesAttached: { items?: AttachmentItem[]; way?: Way } | undefined;
  Symptoms: IntakeParams;
  StrongSymptoms: IntakeParams;
  Medicines: IntakeParams;
  AddMedicines: undefined;
};

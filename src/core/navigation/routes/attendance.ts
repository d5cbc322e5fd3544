import type {
  AttachmentItem,
  Consultation,
  HealthPlanCard,
  Id,
  PatientDetails,
  ServiceRecord,
} from '@/core/api/types';
import type { Way } from '../../codes/attendance';

/** Data about the attendance for the guide and the waiting rooms. */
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
  /** Whether the patient returns from something that they did while waiting. */
  fromWaitingRoom?: boolean;
};

/** The chosen type of professional: its code, and the name that the patient has seen. */
export type ProfessionalTypeParams = { professionalTypeId?: string; professionalTypeLabel?: string };

/** How appointments with this type can be booked: with a professional of the patient's choice, or without one. */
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

/** Despite its name, `professionalId` contains the name of the professional type. */
export type ChosenAttendance = { professionalTypeId?: string; professionalId?: string };

type ConfirmationAttendanceParams = {
  /** Whether the patient comes from the triage, which may be filled in or skipped. */
  fromTriage?: boolean;
  isImmediate?: boolean;
  /** Whether the patient pays, if the clinic takes payments. Defaults to true. */
  hasPaymentHybridClinic?: boolean;
  cupomDesconto?: string;
  discount?: number;
  attendanceData?: ChosenAttendance;
};

/** Data about the consultation for the older intake screens. */
export type IntakeData = ProfessionalTypeParams & { userId?: Id; clinicId?: Id; cnu?: HealthPlanCard };

type IntakeParams = { paymentData: IntakeData };

/** The screens between the card of a professional and the waiting room. */
export type AttendanceRoutes = {
  SaveBasicInformations: SaveBasicInformationsParams;
  ChooseAttendance: ChooseAttendanceParams;
  /** Without parameters, the test is for a booked appointment. */
  CallTest: CallTestParams | undefined;
  SelectCNU: SelectCNUParams;
  UserDataWithoutCRM: ProfessionalTypeParams;
  ConfirmationAttendance: ConfirmationAttendanceParams | undefined;
  WaitingRoom: QueueRedirectParams | undefined;
  WaitingRoomScheduled: QueueRedirectParams | undefined;
  // The older intake screens.
  AttendanceAttachment: IntakeParams & {
    /** Whether the patient returns from the request for camera and microphone, with any answer. */
    isAsked?: boolean;
  };
  /** Picked files without names. Their contents are read when they are sent. */
  AttachedItems: { items: AttachmentItem[]; consultation: Consultation };
  ImagesAttached: { items?: AttachmentItem[]; way?: Way } | undefined;
  Symptoms: IntakeParams;
  StrongSymptoms: IntakeParams;
  Medicines: IntakeParams;
  AddMedicines: undefined;
};

import type {
  AttachmentItem,
  HealthPlanCard,
  Id,
  MedicineSearchEntry,
  PlatformFile,
  SavedCard,
} from '@/core/api/types';

/** The attendance that the patient prepares. Flows replace it whole, so any field may be missing. */
export type AttendanceData = {
  professionalTypeId?: string;
  professionalTypeLabel?: string;
  professionalId?: Id;
  professionalName?: string;
  clinicId?: Id;
  cnu?: HealthPlanCard;
  dateTime?: string;
  way?: string;
  isImmediateAttendance?: boolean;
  isScheduledAttendance?: boolean;
  isFromScheduledAppointment?: boolean;
  /** The patient chose a specialty or a professional. */
  hasPreference?: boolean;
  /** The booking goes through the paid checkout. */
  hasPayment?: boolean;
  /** The professional belongs to the patient's primary-care team. */
  aps?: boolean;
  /** The health-plan operator assigns the booking. */
  agendamentoAtribuido?: boolean;
};

/** A chosen option; both texts are empty while none is chosen. */
export type Answer = { value?: string; label?: string };

export type TriageMedication = Partial<MedicineSearchEntry> & { id: Id; nome?: string; amount?: number };

export type MedicationAllergyEntry = Partial<MedicineSearchEntry> & {
  id?: Id;
  nome?: string;
  alergia?: string;
  codigoPrincipioAtivo?: Id;
};

export type IncludedMedicine = MedicineSearchEntry & {
  periodQtd?: number;
  periodType?: string;
  periodLabel?: string;
};

export type BookingCard = SavedCard & { price?: string; couponId?: Id; coupon?: string | null };

/** A file in a list of attachments, picked on the device or sent by the platform. */
export type StoredAttachment = Partial<Omit<AttachmentItem, 'idAnexo'>> &
  PlatformFile & {
    /** The consultation that it was picked for. */
    consultationId?: Id;
    /** Its upload has failed. */
    hasFailed?: boolean;
  };

import type {
  AttachmentItem,
  HealthPlanCard,
  Id,
  MedicineSearchEntry,
  PlatformFile,
  SavedCard,
} from '@/core/api/types';

/** The attendance that the patient is preparing. Flows replace the whole record, so any field may be missing. */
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
  /** Whether the patient has chosen a specialty or a professional. */
  hasPreference?: boolean;
  /** Whether the booking needs a payment. */
  hasPayment?: boolean;
  /** Whether the professional belongs to the patient's primary-care team. */
  aps?: boolean;
  /** Whether the health insurer assigns the booking. */
  agendamentoAtribuido?: boolean;
};

/** A chosen option. Both texts are empty if none is chosen. */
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

/** A file in a list of attachments, either from the device or from the platform. */
export type StoredAttachment = Partial<Omit<AttachmentItem, 'idAnexo'>> &
  PlatformFile & {
    /** The consultation that the file was picked for. */
    consultationId?: Id;
    /** Whether the upload has failed. */
    hasFailed?: boolean;
  };

import { createAction, createReducer } from '@reduxjs/toolkit';
import type { AttachmentItem, Id, ProfessionalDetail, SpecialtyRecord } from '@/core/api/types';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';
import type { AttendanceData, BookingCard } from '../types';

/**
 * Every field is optional because the empty value of this record is {}, both at the start and
 * after a reset.
 */
export type ProfessionalData = {
  id?: Id;
  nome?: string;
  nomeCompletoComSaudacao?: string;
  urlFoto?: string;
  idEspecialidade?: Id;
  especialidade?: string;
  tipoConselho?: string;
  numeroConselho?: string;
  conselhoUf?: string;
};

type ScheduledState = {
  attendanceData: AttendanceData;
  /** The platform's id for the triage of this booking. */
  triageToken: string;
  specialtyData: SpecialtyRecord;
  /** The token of the appointment that this booking replaces. */
  rescheduleAppointmentToken: string;
  /** "DD/MM/YYYY", "HH:mm" and the Portuguese name of the time of day. */
  scheduleData: {
    date?: string;
    schedule?: string;
    period?: string;
    /** Whether the platform has refused this time. Another patient may have been faster. */
    isRefused?: boolean;
  };
  professionalData: ProfessionalData;
  professionalDetails: ProfessionalDetail;
  attachments: AttachmentItem[];
  attachmentsUploaded: AttachmentItem[];
  paymentData: BookingCard;
};

/**
 * The state type is given in a call of its own because TypeScript cannot take one explicit type
 * argument and infer the field name as well.
 */
const fieldSetter = fieldAction<ScheduledState>();

export const storeAttendanceData = fieldSetter('@scheduled/STORE_ATTENDANCE_DATA', 'attendanceData');
export const storeSpecialtyData = fieldSetter('@scheduled/STORE_SPECIALTY_DATA', 'specialtyData');
export const storeProfessionalData = fieldSetter('@scheduled/STORE_PROFESSIONAL_DATA', 'professionalData');
export const storeProfessionalDetails = fieldSetter(
  '@scheduled/STORE_PROFESSIONAL_DETAILS',
  'professionalDetails',
);
export const storeScheduleData = fieldSetter('@scheduled/STORE_SCHEDULE_DATA', 'scheduleData');
export const storeRescheduleAppointmentToken = fieldSetter(
  '@scheduled/STORE_RESCHEDULE_TOKEN',
  'rescheduleAppointmentToken',
);
export const storeTriageToken = fieldSetter('@scheduled/STORE_TRIAGE_TOKEN', 'triageToken');
export const storeAttachments = fieldSetter('@scheduled/STORE_ATTACHMENTS', 'attachments');
export const storeAttachmentsUploaded = fieldSetter(
  '@scheduled/STORE_ATTACHMENTS_UPLOADED',
  'attachmentsUploaded',
);
export const storePaymentData = fieldSetter('@scheduled/STORE_PAYMENT_DATA', 'paymentData');
export const resetScheduled = createAction('@scheduled/RESET_SCHEDULED');

/** The state after a reset. Only the initial state has default values inside its records. */
const emptyState: ScheduledState = {
  attendanceData: {},
  triageToken: '',
  specialtyData: {},
  rescheduleAppointmentToken: '',
  scheduleData: {},
  professionalData: {},
  professionalDetails: {},
  attachments: [],
  attachmentsUploaded: [],
  paymentData: {},
};

/**
 * Readers must cope with both shapes: valorConsulta is 0 and isImmediateAttendance is true at the
 * start, yet both are undefined after resetScheduled, because emptyState has {} for these records.
 */
const initialState: ScheduledState = {
  ...emptyState,
  attendanceData: {
    aps: false,
    isImmediateAttendance: true,
    isScheduledAttendance: false,
    hasPayment: true,
    agendamentoAtribuido: false,
  },
  specialtyData: {
    cbo: null,
    descricao: '',
    flagPediatria: false,
    id: 0,
    imagem: '',
    linkImagem: '',
    linkImagemSanlo: '',
    nome: '',
    tipoConselho: '',
    valorConsulta: 0,
  },
};

export const scheduledReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(resetScheduled, () => emptyState)
    .addMatcher(typeStartsWith('@scheduled/STORE_'), replaceFields);
});

export const selectScheduled = (state: RootState) => state.scheduled;

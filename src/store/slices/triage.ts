import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import type {
  AttachmentItem,
  IllnessItem,
  PatientDetails,
  SavedCard,
  SymptomRecord,
  TriageSection,
} from '@/core/api/types';
import { fieldAction, replaceFields, typeStartsWith } from '../fieldActions';
import type { RootState } from '../rootReducer';
import type { Answer, AttendanceData, MedicationAllergyEntry, TriageMedication } from '../types';

export type TriageUserData = { celular?: string } & Pick<
  PatientDetails,
  'email' | 'cep' | 'endereco' | 'numeroLogradouro' | 'complemento' | 'bairro' | 'cidade' | 'uf'
>;

/**
 * This group and the next two are each stored by one action; TriageState combines them flat, so
 * the payload keys are state fields.
 */
type Symptoms = { symptoms: SymptomRecord[]; strongSymptoms: SymptomRecord[]; symptomsIntensity: Answer };

type Health = { illnesses: IllnessItem[]; medications: TriageMedication[] };

type Allergies = {
  hasMedicationAllergy: Answer;
  medicationAllergies: MedicationAllergyEntry[];
  iodineOrContrastAllergy: Answer;
  seafoodAllergy: Answer;
};

export type TriageState = Symptoms &
  Health &
  Allergies & {
    attendanceData: AttendanceData;
    /** The platform's id for the triage. Empty if there is none. */
    triageToken: string;
    /**
     * The professional type that the triage was made for, because `attendanceData` may already contain the next one.
     * Empty after the patient has entered the queue with the triage.
     */
    triageType: string;
    /**
     * The content of each section as the platform has accepted it. Null if a section was answered but never accepted.
     */
    accepted: Partial<Record<TriageSection, object | null>>;
    userData: TriageUserData;
    attachments: AttachmentItem[];
    attachmentsUploaded: AttachmentItem[];
    /** Whether the patient has reached the review. Every step then leads back to it. */
    fromResume: boolean;
    paymentData: SavedCard;
    showNps: boolean;
    sentNps: boolean;
  };

const fieldSetter = fieldAction<TriageState>();

export const storeTriageAttendanceData = fieldSetter('@triage/STORE_ATTENDANCE_DATA', 'attendanceData');
export const storeTriageFlowToken = fieldSetter('@triage/STORE_TRIAGE_TOKEN', 'triageToken');
/**
 * Sets the type without touching the token, for instance to '' once the triage has been used for
 * the queue.
 */
export const storeTriageType = fieldSetter('@triage/STORE_TRIAGE_TYPE', 'triageType');
export const storeAccepted = fieldSetter('@triage/STORE_ACCEPTED', 'accepted');
export const storeUserData = fieldSetter('@triage/STORE_USER_DATA', 'userData');
export const storeTriageAttachments = fieldSetter('@triage/STORE_ATTACHMENTS', 'attachments');
export const storeTriageAttachmentsUploaded = fieldSetter(
  '@triage/STORE_ATTACHMENTS_UPLOADED',
  'attachmentsUploaded',
);
export const storeResume = fieldSetter('@triage/STORE_RESUME', 'fromResume');
export const storeTriagePaymentData = fieldSetter('@triage/STORE_PAYMENT_DATA', 'paymentData');
export const storeShowNps = fieldSetter('@triage/STORE_SHOW_NPS', 'showNps');
export const storeSentNps = fieldSetter('@triage/STORE_SENT_NPS', 'sentNps');

/**
 * Copies just the three named fields, so further properties of the caller's object do not reach
 * the reducer.
 */
export const storeSymptoms = createAction(
  '@triage/STORE_SYMPTOMS',
  ({ symptoms, strongSymptoms, symptomsIntensity }: Symptoms) => ({
    payload: { symptoms, strongSymptoms, symptomsIntensity },
  }),
);
/**
 * Either list may be left out. A missing one stays as it is, while [] counts as a list and empties
 * the field.
 */
export const storeIllnessesAndMedications = createAction(
  '@triage/STORE_ILLNESSES_MEDICATIONS',
  ({ illnesses, medications }: Partial<Health>) => ({ payload: { illnesses, medications } }),
);
export const storeAllergies = createAction(
  '@triage/STORE_ALLERGIES',
  ({ hasMedicationAllergy, medicationAllergies, iodineOrContrastAllergy, seafoodAllergy }: Allergies) => ({
    payload: { hasMedicationAllergy, medicationAllergies, iodineOrContrastAllergy, seafoodAllergy },
  }),
);
export const resetTriage = createAction('@triage/RESET_TRIAGE');

const noAnswer: Answer = { value: '', label: '' };

const emptyState: TriageState = {
  attendanceData: {},
  triageToken: '',
  triageType: '',
  accepted: {},
  userData: {},
  symptoms: [],
  strongSymptoms: [],
  symptomsIntensity: noAnswer,
  illnesses: [],
  medications: [],
  hasMedicationAllergy: noAnswer,
  medicationAllergies: [],
  iodineOrContrastAllergy: noAnswer,
  seafoodAllergy: noAnswer,
  attachments: [],
  attachmentsUploaded: [],
  fromResume: false,
  paymentData: {},
  showNps: false,
  sentNps: false,
};

/**
 * Differs from a reset triage in two records: attendanceData has its flags, and symptomsIntensity
 * is {} instead of noAnswer, so its value is undefined at first and '' after a reset.
 */
const initialState: TriageState = {
  ...emptyState,
  attendanceData: { isImmediateAttendance: true, isScheduledAttendance: false },
  symptomsIntensity: {},
};

const isStore = typeStartsWith('@triage/STORE_');
/**
 * createReducer runs matching matchers after a case reducer. Without this exclusion, replaceFields
 * would also get a payload such as { illnesses: undefined, medications: [] } after the case had
 * kept the old illnesses.
 */
const hasOwnCase = isAnyOf(storeIllnessesAndMedications, storeTriageFlowToken);

/**
 * The token case takes a snapshot: if professionalTypeId is '3' when the token is stored,
 * triageType stays '3' even after attendance data with '4' arrives. Without a professional type it
 * becomes ''. resetTriage returns emptyState, so the token, the accepted sections and the
 * attachments go too.
 */
export const triageReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(storeIllnessesAndMedications, (state, { payload }) => {
      state.illnesses = payload.illnesses ?? state.illnesses;
      state.medications = payload.medications ?? state.medications;
    })
    .addCase(storeTriageFlowToken, (state, { payload }) => {
      state.triageToken = payload.triageToken;
      state.triageType = state.attendanceData.professionalTypeId ?? '';
    })
    .addCase(resetTriage, () => emptyState)
    .addMatcher((action) => isStore(action) && !hasOwnCase(action), replaceFields);
});

export const selectTriage = (state: RootState) => state.triage;

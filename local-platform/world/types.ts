import type { ClinicData } from '@/core/api/types';

export type SignInName =
  | 'one'
  | 'family'
  | 'mfa'
  | 'terms'
  | 'inactive'
  | 'incomplete'
  | 'closed'
  | 'newcomer'
  | 'registered'
  | 'cared';

export type Clinic = {
  id: number;
  name: string;
  /** The product code in the names of analytics events. */
  product: string;
  settings: ClinicData;
  /** Where video calls run: in the app's own room, or on the web page of another vendor. */
  meeting: 'VONAGE' | 'TORVIX';
  /** Whether immediate consultations are available now. */
  isOpen: boolean;
  /** Waiting times for immediate consultations in minutes, by professional type. */
  waits: Record<string, [from: number, to: number]>;
  /**
   * The professional types that the health plan does not cover now: its limit is reached ("usedUp"), or the patient
   * always pays ("toBePaid").
   */
  uncovered: Record<string, 'usedUp' | 'toBePaid'>;
};

export type Patient = {
  /** The name (in tests) of the account that the patient belongs to. */
  accountName: SignInName;
  id: number;
  userId: number;
  name: string;
  cpf: string;
  email: string;
  /** Digits only. Empty if the clinic has none on file. */
  phone: string;
  /** "dd/MM/yyyy" */
  birthDate: string;
  sex: 'F' | 'M';
  /** "TITULAR" is the holder of the health plan, "DEPENDENTE" a dependant. */
  holding: 'TITULAR' | 'DEPENDENTE';
  clinic: Clinic;
  hasAcceptedTerms: boolean;
  /** Whether a primary-care team looks after the patient. */
  hasCareTeam: boolean;
};

export type Professional = {
  id: number;
  name: string;
  /** "M" or "F" */
  sex: string;
  registration: string;
  specialty: string;
  specialtyId: number;
  type: { id: string; descricao: string; tipoConselho: string };
  /** The name of a picture in `photos`. Some professionals have none. */
  photo?: string;
};

/** Date and time in Brasília. Months count from 1. */
export type Moment = [year: number, month: number, day: number, hour: number, minute: number];

export type Account = {
  name: SignInName;
  /** The e-mail address. The CPF of the first patient signs in as well. */
  login: string;
  password: string;
  isActive: boolean;
  /** Whether the person has no account yet and may create one. */
  isNew: boolean;
  patients: [Patient, ...Patient[]];
  /** Whether the automatic professional answers once a patient has entered the queue. */
  hasAutoplay: boolean;
  mail: Mail[];
  requests: LoggedRequest[];
  scripted: ScriptedAnswer[];
};

export type World = { id: string; accounts: Account[] };

/** An e-mail or a text message. */
export type Mail = { kind: string; to: string; code?: string; link?: string };

export type LoggedRequest = {
  method: string;
  path: string;
  headers: Record<string, string>;
  body: unknown;
  /** 0 if the connection closed without an answer. */
  status: number;
};

/** Replaces an endpoint's own answer for the next `times` requests. */
export type ScriptedAnswer = {
  method: string;
  /** The end of the path. "*" matches one part between two "/". */
  path: string;
  /** How many requests are answered normally first. */
  skip?: number;
  times: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
};

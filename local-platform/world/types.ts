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
  /** The product code that analytics events are named after. */
  product: string;
  settings: ClinicData;
  /** Who provides its calls: the video vendor, or a page of another one. */
  meeting: 'VONAGE' | 'TORVIX';
  /** Whether it takes in patients who want to speak with somebody now. */
  isOpen: boolean;
  /** How long they wait, by professional type: from and to, in minutes. */
  waits: Record<string, [from: number, to: number]>;
  /** What the health plan does not cover, by professional type. */
  uncovered: Record<string, 'usedUp' | 'toBePaid'>;
};

export type Patient = {
  /** The account that looks after her, by its name in tests. */
  accountName: SignInName;
  id: number;
  userId: number;
  name: string;
  cpf: string;
  email: string;
  /** Digits only; empty while the clinic has none on file. */
  phone: string;
  /** "dd/MM/yyyy" */
  birthDate: string;
  sex: 'F' | 'M';
  /** "TITULAR" for the holder of the plan, "DEPENDENTE" for who is on it with her. */
  holding: 'TITULAR' | 'DEPENDENTE';
  clinic: Clinic;
  hasAcceptedTerms: boolean;
  /** Her clinic's primary-care programme has given her a team. */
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
  /** The name of a picture in `photos`. Some have none. */
  photo?: string;
};

/** A time as the clock in Brasília shows it: year, month from 1, day, hour, minute. */
export type Moment = [year: number, month: number, day: number, hour: number, minute: number];

export type Account = {
  name: SignInName;
  /** Its e-mail address; the CPF of the first patient signs in as well. */
  login: string;
  password: string;
  isActive: boolean;
  /** Has no account yet, and may ask for one. */
  isNew: boolean;
  patients: [Patient, ...Patient[]];
  /** Whether a professional answers by himself once a patient has entered the queue. */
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
  /** 0 when the connection was closed without an answer. */
  status: number;
};

/** Stands in for an endpoint's own answer the next `times` times. */
export type ScriptedAnswer = {
  method: string;
  /** The end of the address; "*" stands for any part between two "/". */
  path: string;
  /** How many requests are answered as usual before. */
  skip?: number;
  times: number;
  status?: number;
  body?: unknown;
  delayMs?: number;
  drop?: boolean;
};

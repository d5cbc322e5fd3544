import type { ChosenProfile, Id, ProfileEntry, SignedInUser } from './types';

/** The session of the patient in use, as far as its renewal needs it. */
export type Session = {
  /** Empty while no patient is chosen. */
  token: string;
  patientId?: Id;
  refreshToken?: string;
  /** Whether the session was opened by a link, and which. */
  isByLink: boolean;
  link: string;
  /** The platform has refused to renew it. */
  isOver: boolean;
};

/** What the renewal of a session takes. */
export type Renewable = Pick<Session, 'token' | 'patientId' | 'refreshToken'>;

/** What a renewal brought for `patientId`. */
type Renewal = { patientId?: Id; token: string } & (
  | { by: 'refresh' }
  | { by: 'password'; user: SignedInUser; profiles: ProfileEntry[]; profile: ChosenProfile }
  | { by: 'link'; user: SignedInUser; profiles: ProfileEntry[] }
);

export type SessionPort = {
  read(): Session;
  /** Nothing is stored when another patient has been chosen meanwhile. */
  renewed(renewal: Renewal): void;
  /** The platform refuses to renew the session; `msg` is its reason. */
  ended(end: { patientId?: Id; msg?: string }): void;
};

const nobody: Session = { token: '', isByLink: false, link: '', isOver: false };

/** Set by the store, which this folder must not import. */
export let session: SessionPort = { read: () => nobody, renewed: () => {}, ended: () => {} };

export function connectSession(port: SessionPort) {
  session = port;
}

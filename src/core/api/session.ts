import type { ChosenProfile, Id, ProfileEntry, SignedInUser } from './types';

/** The session of the patient in use, with the data that its renewal needs. */
export type Session = {
  /** Empty if no patient is chosen. */
  token: string;
  patientId?: Id;
  refreshToken?: string;
  /** Whether a link has opened the session, and which link. */
  isByLink: boolean;
  link: string;
  /** Whether the platform has refused to renew the session. */
  isOver: boolean;
};

/** The data that is needed to renew a session. */
export type Renewable = Pick<Session, 'token' | 'patientId' | 'refreshToken'>;

/** The result of a renewal for `patientId`. */
type Renewal = { patientId?: Id; token: string } & (
  | { by: 'refresh' }
  | { by: 'password'; user: SignedInUser; profiles: ProfileEntry[]; profile: ChosenProfile }
  | { by: 'link'; user: SignedInUser; profiles: ProfileEntry[] }
);

export type SessionPort = {
  read(): Session;
  /** Stores the result, unless another patient has been chosen meanwhile. */
  storeRenewal(renewal: Renewal): void;
  /** Called when the platform refuses to renew the session. `msg` is its reason. */
  handleEnd(end: { patientId?: Id; msg?: string }): void;
};

const nobody: Session = { token: '', isByLink: false, link: '', isOver: false };

/** The store sets this, because this folder must not import the store. */
export let session: SessionPort = { read: () => nobody, storeRenewal: () => {}, handleEnd: () => {} };

export function connectSession(port: SessionPort) {
  session = port;
}

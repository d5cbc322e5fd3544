import type { ChosenProfile, Id, ProfileEntry, SignedInUser } from './types';

/** The session of the patient in use, as far as its renewal needs it. */
export type Session = {
  /** Empty while no patient is chosen. */
  token: string;
  patientId?: Id;
  refreshToken?: string;
  /** Sessions of the login's other patients: renewing this one cannot help their requests. */
  otherTokens: (string | undefined)[];
  /** Whether the session was opened by a link, and which. */
  isByLink: boolean;
  link: string;
};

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
};

const nobody: Session = { token: '', otherTokens: [], isByLink: false, link: '' };

/** Set by the store, which this folder must not import. */
export let session: SessionPort = { read: () => nobody, renewed: () => {} };

export function connectSession(port: SessionPort) {
  session = port;
}

import type { Id, ProfileEntry } from './types';

/** The platform sends patient ids as numbers in some answers and as texts in others. */
export const isSamePatient = (id: Id | undefined, other: Id | undefined) =>
  id !== undefined && String(id) === String(other);

/** The patient's entry in the list of profiles that a sign-in returns. */
export const entryOf = (profiles: ProfileEntry[], patientId: Id | undefined) =>
  profiles.find(({ usuario }) => isSamePatient(usuario?.paciente?.id, patientId));

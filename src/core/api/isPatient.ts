import type { Id, ProfileEntry } from './types';

/** The platform sends patients' ids as numbers here and as texts there. */
export const isPatient = (id: Id | undefined, other: Id | undefined) =>
  id !== undefined && String(id) === String(other);

export const entryOf = (profiles: ProfileEntry[], patientId: Id | undefined) =>
  profiles.find(({ usuario }) => isPatient(usuario?.paciente?.id, patientId));

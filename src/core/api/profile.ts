import { decided, type Judge } from './answer';
import { patientApi } from './client';
import type { ChosenProfile } from './types';

/**
 * The profile behind a session token. It counts only when it is the patient who was meant: compare with
 * `isPatient(profile.idDoPaciente, patientId)`.
 */
export const checkToken = async (token?: string, judge: Judge = 'envelope') =>
  decided(await patientApi.get<ChosenProfile>('/usuario/validar-token', { token, judge }));

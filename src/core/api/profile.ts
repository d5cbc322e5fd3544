import { type Judge, outageAsNoAnswer } from './answer';
import { patientApi } from './client';
import type { ChosenProfile } from './types';

/**
 * The profile that a session token belongs to. Before using it, check that it is the expected patient:
 * `isSamePatient(profile.idDoPaciente, patientId)`.
 */
export const checkToken = async (token?: string, judge: Judge = 'envelope') =>
  outageAsNoAnswer(await patientApi.get<ChosenProfile>('/usuario/validar-token', { token, judge }));

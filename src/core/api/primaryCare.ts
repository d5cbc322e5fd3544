import { apiBaseURL } from './client';
import { path } from './path';
import type { Id } from './types';

/** Truthy once the patient has answered the health survey. */
export const readSurveyAnswered = (token?: string) =>
  apiBaseURL.get<unknown>('/primary-health-care/patient-form-answered', { token });

/** Truthy when the patient has a primary-care team. */
export const readCareTeam = (token?: string) =>
  apiBaseURL.get<unknown>('/primary-health-care/list-patient-team', { token });

/** True when the professional belongs to the patient's primary-care team. */
export const readIsInCareTeam = (professionalId: Id, token?: string) =>
  apiBaseURL.get<boolean>(path`/primary-health-care/has-professional-in-patient-team/${professionalId}`, {
    token,
  });

import { apiBaseURL } from './client';

/** Truthy once the patient has answered the health survey. */
export const readSurveyAnswered = (token?: string) =>
  apiBaseURL.get<unknown>('/primary-health-care/patient-form-answered', { token });

/** Truthy when the patient has a primary-care team. */
export const readCareTeam = (token?: string) =>
  apiBaseURL.get<unknown>('/primary-health-care/list-patient-team', { token });

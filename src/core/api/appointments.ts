import { ThemeAssets } from '@/core/brand';
import { apiBaseURL, patientApi } from './client';
import type { Appointment } from './types';

const listPath = ThemeAssets.appType === 'orquilo' ? '/atendimento/oq/listar' : '/atendimento/listar';

const list = (which: string) => (token?: string) =>
  patientApi.get<Appointment[]>(`${listPath}/${which}`, { token });

export const listUpcomingAppointments = list('proximos');
export const listCompletedAppointments = list('realizados');
export const listCanceledAppointments = list('cancelados');

/** Whether the patient has ever finished an attendance. */
export const readHasFinishedAttendance = (token?: string) =>
  apiBaseURL.get<boolean>('/integration/app-paciente/possui-atendimento-realizado', { token });

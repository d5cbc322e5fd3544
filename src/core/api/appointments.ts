import { ThemeAssets } from '@/core/brand';
import type { Answer } from './answer';
import { apiBaseURL, patientApi } from './client';
import { path } from './path';
import type { Appointment, AppointmentDetails, Id } from './types';

const listPath = ThemeAssets.appType === 'orquilo' ? '/atendimento/oq/listar' : '/atendimento/listar';

/** An accepted answer without an `object` means that there are no appointments. */
const list =
  (which: string) =>
  async (token?: string, timeLimit?: number): Promise<Answer<Appointment[]>> => {
    const answer = await patientApi.get<Appointment[]>(`${listPath}/${which}`, {
      token,
      timeLimit,
      judge: 'list',
    });
    return answer.kind === 'accepted' ? { ...answer, object: answer.object ?? [] } : answer;
  };

export const listUpcomingAppointments = list('proximos');
export const listCompletedAppointments = list('realizados');
export const listCanceledAppointments = list('cancelados');

/** Whether the patient has ever had a finished consultation. */
export const readHasFinishedAttendance = (token?: string) =>
  apiBaseURL.get<boolean>('/integration/app-paciente/possui-atendimento-realizado', { token });

/** The full record of an appointment from a list. A booking without a professional has another address. */
export function readAppointment(
  { idAtendimento, idPreFila = '', atendimentoOrquilo }: Appointment,
  token?: string,
) {
  const address = !idAtendimento
    ? path`/atendimento/detalhar/prefila/${idPreFila}`
    : atendimentoOrquilo
      ? path`/atendimento/orquilo/detalhar/${idAtendimento}`
      : path`/atendimento/detalhar/${idAtendimento}`;
  return patientApi.get<AppointmentDetails>(address, { token });
}

/** Confirms that the patient will come. */
export const confirmPresence = (id: Id, token?: string) =>
  patientApi.post(path`/confirmar-atendimento/${id}`, {}, { token });

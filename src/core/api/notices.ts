import { patientApi } from './client';

/** What the clinic has done to the patient's appointments; kept until it is deleted. */
type AppointmentNotice = { consultaCancelada?: boolean; consultaReagendada?: boolean };

export const readAppointmentNotice = (token?: string) =>
  patientApi.get<AppointmentNotice>('/notificacao-consulta', { token });

export const deleteAppointmentNotice = (token?: string) =>
  patientApi.delete('/notificacao-consulta', { token });

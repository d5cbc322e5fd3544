import { patientApi } from './client';

/** Changes that the clinic has made to the patient's appointments. The platform keeps them until they are deleted. */
type AppointmentNotice = { consultaCancelada?: boolean; consultaReagendada?: boolean };

export const readAppointmentNotice = (token?: string) =>
  patientApi.get<AppointmentNotice>('/notificacao-consulta', { token });

export const deleteAppointmentNotice = (token?: string) =>
  patientApi.delete('/notificacao-consulta', { token });

import { readProfessional } from '@/core/api/professionals';
import type { Appointment, AppointmentDetails } from '@/core/api/types';
import { sameProfessional } from '@/flows/booking/sameProfessional';
import { forPatient } from '@/flows/loading/forPatient';
import { tellFailure } from '@/flows/loading/tellFailure';
import { store } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';
import {
  storeAttendanceData,
  storeProfessionalData,
  storeProfessionalDetails,
  storeRescheduleAppointmentToken,
} from '@/store/slices/scheduled';

type Booked = Appointment | AppointmentDetails;

/** Names the appointment for a move. Without it the booking would make a second one. */
export const rescheduleTokenOf = ({ tokenId, token }: Pick<Appointment, 'tokenId' | 'token'>) =>
  tokenId || token || '';

/**
 * Prepares the choice of a day with the professional of an appointment: to move it, if `token` names it, or else for
 * a new one. False when the platform does not know whether she can be booked; the patient has been told.
 */
export async function prepareBookingWith(booked: Booked, token = ''): Promise<boolean> {
  const answer = await forPatient((session) => readProfessional(booked.idProfissional ?? '', session));
  if (answer.kind !== 'accepted') {
    tellFailure(answer);
    return false;
  }
  const { professional, attendance } = sameProfessional(booked);
  const isByOperator = selectClinicData(store.getState())?.flagHabilitarAgendamentoOperadora;
  store.dispatch(storeRescheduleAppointmentToken(token));
  store.dispatch(storeProfessionalData(professional));
  store.dispatch(storeProfessionalDetails((token && answer.object) || {}));
  store.dispatch(storeAttendanceData({ ...attendance, agendamentoAtribuido: Boolean(isByOperator) }));
  return true;
}

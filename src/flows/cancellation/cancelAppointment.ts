import { decided, resultOf } from '@/core/api/answer';
import { listCanceledAppointments } from '@/core/api/appointments';
import { cancelBooked, cancelQueued, cancelUnassigned } from '@/core/api/cancellation';
import type { Id } from '@/core/api/types';
import { store } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { appointmentsRequest } from '@/store/slices/appointments';
import { clearAttachments } from '@/store/slices/attachments';
import { canceledAppointmentsRequest } from '@/store/slices/canceledAppointments';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { setFirebaseImediateAppointments } from '@/store/slices/firebaseImediateAppointments';
import {
  selectScheduledQueue,
  setFirebaseScheduleAppointments,
} from '@/store/slices/firebaseScheduleAppointments';
import {
  noCancellation,
  type RescheduleModalData,
  setIsRescheduleModalVisible,
  setRescheduleModalData,
} from '@/store/slices/rescheduleModal';
import { resetTriage } from '@/store/slices/triage';
import { rememberLeftPlace } from '../queue/leftPlace';
import type { Reason } from './reasons';

/** What is cancelled: which of the ids counts follows from the kind of cancellation. */
export type Cancellation = Omit<RescheduleModalData, 'reasons'> & {
  idAttendance?: Id;
  idProtocol?: Id;
  attendanceToken?: Id;
  professionalName?: string;
  /** For the analytics only: where she cancels from, and how she came into the queue. */
  inTipsScreen?: boolean;
  scheduledNoPreference?: boolean;
};

/** The platform's own words, in every language, in the place of a name. */
export const noProfessionalYet = 'Aguardando definição';

type Kind = 'unassigned' | 'booked' | 'queued';

export function kindOf({ professionalName, scheduled }: Cancellation): Kind {
  if (professionalName === noProfessionalYet) return 'unassigned';
  return scheduled ? 'booked' : 'queued';
}

const requests = {
  unassigned: { id: 'attendanceToken', send: (id: Id, _: Id, token: string) => cancelUnassigned(id, token) },
  booked: { id: 'idAttendance', send: cancelBooked },
  queued: { id: 'idProtocol', send: cancelQueued },
} as const;

export type Outcome =
  | { kind: 'cancelled' | 'unanswered' }
  /** Another patient has been chosen meanwhile: the answer is not hers. */
  | { kind: 'overtaken' }
  | { kind: 'refused'; msg?: string };

/**
 * Cancels, and shows the sheet that confirms it once those of the caller have slid out, `sheetAfter` later. The
 * caller may be gone by then: a place in the queue takes its waiting room along.
 */
export async function cancelAppointment(
  cancellation: Cancellation,
  { value: reasonId, label: reasons }: Reason,
  sheetAfter: number,
): Promise<Outcome> {
  const before = store.getState();
  const isSamePatient = () => selectPatientId(store.getState()) === selectPatientId(before);
  const kind = kindOf(cancellation);
  const { id, send } = requests[kind];
  const target = cancellation[id];
  if (!target) return { kind: 'unanswered' };

  const { dispatch } = store;
  dispatch(setRescheduleModalData({ ...cancellation, reasons }));
  if (kind === 'queued') tellQueueCancelled(cancellation);
  const token = selectClinicToken(before);
  const answer = decided(await send(target, reasonId, token));
  const isDone =
    answer.kind === 'accepted' ||
    (answer.kind === 'refused' && kind === 'booked' && (await isAlreadyCancelled(target, token)));
  if (!isSamePatient()) return { kind: 'overtaken' };
  if (kind === 'unassigned' && answer.kind !== 'unanswered') logCustomEvent('clique_cancelar_atend_t');

  if (!isDone) {
    dispatch(setRescheduleModalData(noCancellation));
    return answer.kind === 'refused' ? { kind: 'refused', msg: answer.msg } : { kind: 'unanswered' };
  }
  dispatch(resetTriage());
  if (kind === 'queued') dispatch(clearAttachments());
  else {
    // It changes its place in the lists that may lie open below.
    dispatch(appointmentsRequest());
    dispatch(canceledAppointmentsRequest());
  }
  setTimeout(() => {
    if (!isSamePatient()) return;
    leaveQueue(kind, target);
    dispatch(setIsRescheduleModalVisible(true));
  }, sheetAfter);
  return { kind: 'cancelled' };
}

/** Whoever tries again because the first answer was lost is refused: there is nothing left to cancel. */
async function isAlreadyCancelled(id: Id, token: string) {
  const list = resultOf(await listCanceledAppointments(token));
  return Array.isArray(list) && list.some(({ idAtendimento }) => String(idAtendimento) === String(id));
}

/** The database may tell of it late, and whoever waits in the queue is led back into her room from everywhere. */
function leaveQueue(kind: Kind, target: Id) {
  const { dispatch, getState } = store;
  if (kind === 'queued') {
    rememberLeftPlace(target);
    return dispatch(setFirebaseImediateAppointments(null));
  }
  const others = selectScheduledQueue(getState())?.filter(([id]) => id !== String(target));
  dispatch(setFirebaseScheduleAppointments(others ?? null));
}

function tellQueueCancelled({ inTipsScreen, scheduledNoPreference }: Cancellation) {
  if (inTipsScreen) logCustomEvent('cancelar_guia_consultas_imediato_t');
  logCustomEvent(scheduledNoPreference ? 'cancelar_sala_espera_sem_pref' : 'cancelar_sala_espera_imediato_t');
}

import type { Id, ScheduledQueueEntry } from '@/core/api/types';
import { firebaseApp } from '@/platform/realtime';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';

/** The screen comes first. */
const settlingTime = 1000;

/**
 * Tells what the realtime database says of one attendance, and again after each change. The queue and the booked
 * appointments stand in two places, and a call that came by message does not say which it belongs to.
 */
export function watchAttendance(
  attendanceId: Id | undefined,
  listener: (entry: ScheduledQueueEntry) => void,
) {
  const state = store.getState();
  const node = `filaAtendimento/${selectClinicId(state)}`;
  const patientId = selectPatientId(state);

  const isMeant = (record?: { idAtendimento?: Id }) => String(record?.idAtendimento) === String(attendanceId);
  const follow = () => [
    firebaseApp.watchValue(`${node}/agendado/${patientId}/${attendanceId}`, (value) =>
      listener((value ?? {}) as ScheduledQueueEntry),
    ),
    // The queue may hold another attendance by now.
    firebaseApp.watchValue(`${node}/imediato/${patientId}`, (value) => {
      const { chamada, filaAtendimento } = (value ?? {}) as ScheduledQueueEntry;
      listener({
        chamada: isMeant(chamada) ? chamada : undefined,
        filaAtendimento: isMeant(filaAtendimento) ? filaAtendimento : undefined,
      });
    }),
  ];

  let stops: (() => void)[] = [];
  const timer = setTimeout(() => {
    stops = follow();
  }, settlingTime);
  return () => {
    clearTimeout(timer);
    for (const stop of stops) stop();
  };
}

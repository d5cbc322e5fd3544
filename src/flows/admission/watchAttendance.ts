import type { Id, ScheduledQueueEntry } from '@/core/api/types';
import { immediateNodeOf, scheduledNodeOf } from '@/flows/queue/queueNodes';
import { firebaseApp } from '@/platform/realtime';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';

/** The screen comes first. */
const settlingTime = 1000;

type Listener = {
  /** What the database says of the attendance now. */
  onChange(entry: ScheduledQueueEntry): void;
  /** The platform clears away what is over, perhaps while the phone was offline. */
  onGone(): void;
};

const isEmpty = ({ chamada, filaAtendimento }: ScheduledQueueEntry) => !chamada && !filaAtendimento;

/**
 * Follows one attendance in the realtime database. The queue and the booked appointments stand in two places, and a
 * call that came by message does not say which it belongs to.
 */
export function watchAttendance(attendanceId: Id | undefined, { onChange, onGone }: Listener) {
  if (attendanceId === undefined) return () => {};
  const state = store.getState();
  const patient = [selectClinicId(state), selectPatientId(state)] as const;
  const isMeant = (id?: Id) => String(id) === String(attendanceId);

  function follow(path: string, toEntry: (value: ScheduledQueueEntry) => ScheduledQueueEntry) {
    let wasHere = false;
    return firebaseApp.watchValue(path, (value) => {
      const entry = toEntry((value ?? {}) as ScheduledQueueEntry);
      if (!isEmpty(entry)) onChange(entry);
      else if (wasHere) onGone();
      wasHere = !isEmpty(entry);
    });
  }

  let stops: (() => void)[] = [];
  const timer = setTimeout(() => {
    stops = [
      follow(`${scheduledNodeOf(...patient)}/${attendanceId}`, (entry) => entry),
      // The queue may hold another attendance by now.
      follow(immediateNodeOf(...patient), ({ chamada, filaAtendimento }) => ({
        chamada: isMeant(chamada?.idAtendimento) ? chamada : undefined,
        filaAtendimento: isMeant(filaAtendimento?.idAtendimento ?? chamada?.idAtendimento)
          ? filaAtendimento
          : undefined,
      })),
    ];
  }, settlingTime);

  return () => {
    clearTimeout(timer);
    for (const stop of stops) stop();
  };
}

import type { Id, ScheduledQueueEntry, SignedInUser } from '@/core/api/types';
import { immediateNodeOf, scheduledNodeOf } from '@/flows/queue/queueNodes';
import { firebaseApp } from '@/platform/realtime';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';

/** The screen comes first. */
const settlingTime = 1000;

/** Time for the platform to write an attendance that it does not hold yet, or not any more. */
const writingTime = 20_000;

type Listener = {
  /** What the database says of the attendance now. */
  onChange(entry: ScheduledQueueEntry): void;
  /** The platform clears away what is over, perhaps while the phone was offline. */
  onGone(): void;
  /** The database has known nothing of the attendance for a while: its end may have been missed. */
  onMissing?(): void;
};

const isEmpty = ({ chamada, filaAtendimento }: ScheduledQueueEntry) => !chamada && !filaAtendimento;

/**
 * Follows one attendance in the realtime database. The queue and the booked appointments stand in two places, and a
 * call that came by message does not say which it belongs to. `called`: whose it is, if not of the patient in use.
 */
export function watchAttendance(
  attendanceId: Id | undefined,
  { onChange, onGone, onMissing }: Listener,
  called?: SignedInUser,
) {
  if (attendanceId === undefined) return () => {};
  const state = store.getState();
  const patient = [
    called?.clinica?.id ?? selectClinicId(state),
    called?.paciente?.id ?? selectPatientId(state),
  ] as const;
  const isMeant = (id?: Id) => String(id) === String(attendanceId);

  /** What each of the places has answered. */
  const isHere = new Map<string, boolean>();
  let missing: ReturnType<typeof setTimeout> | undefined;

  function follow(path: string, toEntry: (value: ScheduledQueueEntry) => ScheduledQueueEntry) {
    return firebaseApp.watchValue(path, (value) => {
      const entry = toEntry((value ?? {}) as ScheduledQueueEntry);
      const wasHere = isHere.get(path);
      isHere.set(path, !isEmpty(entry));
      if (isHere.size === 2 && ![...isHere.values()].includes(true)) {
        missing ??= setTimeout(() => onMissing?.(), writingTime);
      } else {
        clearTimeout(missing);
        missing = undefined;
      }
      if (!isEmpty(entry)) onChange(entry);
      else if (wasHere) onGone();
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
    clearTimeout(missing);
    for (const stop of stops) stop();
  };
}

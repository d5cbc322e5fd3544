import type { Id, ScheduledQueueEntry, SignedInUser } from '@/core/api/types';
import { immediateNodeOf, scheduledNodeOf } from '@/flows/queue/queueNodes';
import { firebaseApp } from '@/platform/realtime';
import { store } from '@/store';
import { selectClinicId, selectPatientId } from '@/store/slices/chosenClinic';

/** Delay (ms) before subscribing, so that the screen loads first. */
const startDelay = 1000;

/**
 * How long (ms) an attendance may be absent from the database before it counts as missing. The platform may not have
 * written it yet.
 */
const longestAbsence = 20_000;

type Listener = {
  /** Called with each new state of the attendance. */
  onChange(entry: ScheduledQueueEntry): void;
  /**
   * Called when the attendance has been removed. The platform removes it when it is over, perhaps while the
   * phone was offline.
   */
  onGone(): void;
  /** Called when the attendance has been absent from the database for `longestAbsence`. Its end may have been missed. */
  onMissing?(): void;
};

const isEmpty = ({ chamada, filaAtendimento }: ScheduledQueueEntry) => !chamada && !filaAtendimento;

/**
 * Subscribes to one attendance in the realtime database. The immediate queue and the appointments have separate
 * nodes, and a call that came by push message does not say which of them it belongs to. `called` is the patient of
 * the attendance, if that is not the patient in use. Returns the unsubscribe function.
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
  const isThisAttendance = (id?: Id) => String(id) === String(attendanceId);

  /** Whether each node contains the attendance. A node has no entry until the database has sent its value. */
  const presence = new Map<string, boolean>();
  let missingTimer: ReturnType<typeof setTimeout> | undefined;

  function subscribe(path: string, toEntry: (value: ScheduledQueueEntry) => ScheduledQueueEntry) {
    return firebaseApp.watchValue(path, (value) => {
      const entry = toEntry((value ?? {}) as ScheduledQueueEntry);
      const wasPresent = presence.get(path);
      presence.set(path, !isEmpty(entry));
      if (presence.size === 2 && ![...presence.values()].includes(true)) {
        missingTimer ??= setTimeout(() => onMissing?.(), longestAbsence);
      } else {
        clearTimeout(missingTimer);
        missingTimer = undefined;
      }
      if (!isEmpty(entry)) onChange(entry);
      else if (wasPresent) onGone();
    });
  }

  let unsubscribers: (() => void)[] = [];
  const timer = setTimeout(() => {
    unsubscribers = [
      subscribe(`${scheduledNodeOf(...patient)}/${attendanceId}`, (entry) => entry),
      // By now, the queue may contain another attendance.
      subscribe(immediateNodeOf(...patient), ({ chamada, filaAtendimento }) => ({
        chamada: isThisAttendance(chamada?.idAtendimento) ? chamada : undefined,
        filaAtendimento: isThisAttendance(filaAtendimento?.idAtendimento ?? chamada?.idAtendimento)
          ? filaAtendimento
          : undefined,
      })),
    ];
  }, startDelay);

  return () => {
    clearTimeout(timer);
    clearTimeout(missingTimer);
    for (const unsubscribe of unsubscribers) unsubscribe();
  };
}

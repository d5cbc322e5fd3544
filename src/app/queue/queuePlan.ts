import type {
  CallRecord,
  ImmediateQueueList,
  ScheduledQueueEntry,
  ScheduledQueueList,
} from '@/core/api/types';
import { AttendanceStatus, waysEnum } from '@/core/codes/attendance';
import type { QueueRedirectParams } from '@/core/navigation';
import { callKeyOf } from '@/flows/admission/callKey';
import { callOf } from '@/flows/admission/callOf';
import type { Call } from '@/flows/admission/types';
import { immediateEntryOf, isCallStatus, isOver, statusOf } from '@/flows/queue/queueEntry';

export type Situation = {
  immediate: ImmediateQueueList | null;
  scheduled: ScheduledQueueList | null;
  /** The screen that the current stack was opened with. */
  route?: string;
  /**
   * The attendance whose waiting room is the current screen. Undefined on other screens and for the immediate queue.
   */
  attendanceInRoom?: string;
  /**
   * A call that the patient is in or has just left. They are not led back into it, even if the platform still
   * reports it as started.
   */
  latestCall?: string;
  /**
   * Calls that the patient has been in since the app started. These are announced again only if the
   * professional restarts them.
   */
  visitedCalls?: string[];
  /** Whether there is a patient in use who has passed the clinic's checks. */
  isPatientAdmitted: boolean;
  /** Whether the clinic calls its patients outside the app. */
  isCalledElsewhere: boolean;
};

export type Move =
  | { kind: 'openGuide'; params: QueueRedirectParams }
  | { kind: 'openWaitingRoom'; params: QueueRedirectParams }
  /** The consultation is over. `makeMove` delays this move, because the rating may be about to open. */
  | { kind: 'leaveWaitingRoom'; attendanceId: string };

type Plan = {
  move?: Move;
  /** A call in which a professional is waiting for the patient. */
  call?: Call;
  /** Booked consultations that are about to start. */
  starting: ScheduledQueueList;
};

/**
 * On these routes the patient is not moved: they are in the right place, or in a conversation that must not
 * be interrupted.
 */
const undisturbedRoutes: (string | undefined)[] = [
  'AppointmentGuide',
  'WaitingRoomScheduled',
  'SatisfactionSurvey',
  'AttachedItems',
  'CallManager',
  'Vonage',
  'Torvix',
  'Zendesk',
  // These two stacks have their own name as `route` only until their first screen is rendered.
  'Home',
  'Auth',
  undefined,
];

const {
  AGUARDANDO_ATEND: waiting,
  ATENDI_INI: attendanceStarted,
  ATEND_CONC: attendanceFinished,
  CHAMADA_INI: callStarted,
  CHAMADA_REINI: callRestarted,
  CHAMADA_ATIVA: callRunning,
} = AttendanceStatus;

const isOneOf = (status: string | undefined, ...codes: string[]) => codes.includes(status ?? '');

const hasBegun = ({ chamada, filaAtendimento }: ScheduledQueueEntry) =>
  isOneOf(callStarted, chamada?.statusFila ?? '', filaAtendimento?.status ?? '');

/** The calls that have started and are waiting for the patient. */
export const startedCalls = (immediate: ImmediateQueueList | null, scheduled: ScheduledQueueList | null) =>
  [immediateEntryOf(immediate), ...(scheduled ?? []).map(([, entry]) => entry)]
    .filter(hasBegun)
    .map(({ chamada = {} }) => callKeyOf(chamada));

function isStarting(entry: ScheduledQueueEntry, latestCall?: string) {
  const { status, statusAgendamento } = entry.filaAtendimento ?? {};
  if (isOver(entry) || (entry.chamada && callKeyOf(entry.chamada) === latestCall)) return false;
  // An appointment also starts if its professional was late.
  if (isOneOf(statusAgendamento, 'INICIANDO_CONSULTA', 'ATRASADO_MEDICO_NOTIFICADO'))
    return isOneOf(status, attendanceStarted, callStarted);
  return status === callStarted && statusAgendamento === 'AGENDADO';
}

/**
 * Decides which screen the patient belongs on and which notices to show, from the state of the queue and
 * the appointments.
 */
export function planFor(situation: Situation): Plan {
  const { immediate, scheduled, route, attendanceInRoom, latestCall } = situation;
  const [attendanceId, waitingEntry] = scheduled?.find(([id]) => id === attendanceInRoom) ?? [];
  if (attendanceId && waitingEntry?.filaAtendimento?.status === attendanceFinished) {
    return { move: { kind: 'leaveWaitingRoom', attendanceId }, starting: [] };
  }
  if (!situation.isPatientAdmitted) return { starting: [] };
  const isCalledHere = !situation.isCalledElsewhere;
  if (route === 'WaitingRoom')
    return { call: isCalledHere ? callDuringWait(situation) : undefined, starting: [] };
  if (undisturbedRoutes.includes(route)) return { starting: [] };

  const queue = immediateEntryOf(immediate);
  const move = isOver(queue) ? undefined : moveInQueue(queue, latestCall);
  // A professional who is already calling takes priority over one who is about to.
  if (move?.kind === 'openWaitingRoom') return { move, starting: [] };
  const call = isCalledHere ? callToAnnounce(situation) : undefined;
  if (call) return { call, starting: [] };
  const starting = (scheduled ?? []).filter(([, entry]) => isStarting(entry, latestCall));
  return starting.length > 0 ? { starting } : { move, starting };
}

function moveInQueue(
  { chamada, filaAtendimento }: ScheduledQueueEntry,
  latestCall?: string,
): Move | undefined {
  if (chamada) {
    if (chamada.statusFila !== callStarted || callKeyOf(chamada) === latestCall) return undefined;
    const params = {
      professionalTypeLabel: chamada.nomeEspecialidade,
      professionalTypeId: chamada.idEspecialidade,
      scheduledNoPreference: Boolean(chamada.idPreFila),
    };
    return { kind: 'openWaitingRoom', params };
  }
  if (!filaAtendimento || !isOneOf(filaAtendimento.status, waiting, attendanceStarted)) return undefined;
  const params = {
    professionalTypeLabel: filaAtendimento.tipoProfissional,
    professionalTypeId: filaAtendimento.idTipoProfissional,
    way: waysEnum.WAITING_ROOM,
    scheduledNoPreference: Boolean(filaAtendimento.idPreFila),
    paymentMethod: filaAtendimento.metodoPagamento,
  };
  return { kind: 'openGuide', params };
}

type IsWanted = (call?: CallRecord) => boolean;

/**
 * Returns a function that checks whether a professional waits for the patient in a call. That is a restarted call, or
 * a call with one of the `statuses` that the patient has not been in yet.
 */
const wantsPatient =
  (visited: string[] = [], ...statuses: string[]): IsWanted =>
  (call) =>
    call?.statusFila === callRestarted ||
    (call !== undefined && isOneOf(call.statusFila, ...statuses) && !visited.includes(callKeyOf(call)));

/** Returns a single call, because phones show only one notice at a time. */
function callToAnnounce({ immediate, scheduled, visitedCalls }: Situation): Call | undefined {
  const queue = immediateEntryOf(immediate);
  // After a restart of the app, this notice is the way back into a call that is still running.
  const isWanted = wantsPatient(visitedCalls, callRunning);
  if (!isOver(queue) && isWanted(queue.chamada)) return callOf(queue, false);
  return callOfAppointment(scheduled, isWanted);
}

/**
 * The call to announce in the waiting room of the queue. It always belongs to an appointment, because that room opens
 * the call of the queue itself.
 */
function callDuringWait({ immediate, scheduled, visitedCalls }: Situation): Call | undefined {
  if (isCallStatus(statusOf(immediateEntryOf(immediate)))) return undefined;
  return callOfAppointment(scheduled, wantsPatient(visitedCalls, callStarted, callRunning));
}

function callOfAppointment(scheduled: ScheduledQueueList | null, isWanted: IsWanted): Call | undefined {
  const booked = scheduled?.find(([, entry]) => {
    const { status, statusAgendamento } = entry.filaAtendimento ?? {};
    const isRestarted = status === callRestarted && statusAgendamento === 'AGENDADO';
    return !isOver(entry) && (isWanted(entry.chamada) || (isRestarted && entry.chamada));
  });
  return booked && callOf(booked[1], true);
}

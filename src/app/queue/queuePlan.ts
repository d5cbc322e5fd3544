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
  /** The screen that the stack in front was opened with. */
  route?: string;
  /** The attendance of the scheduled waiting room, while that is in front. */
  attendanceInRoom?: string;
  /** A call that she has been in. Whoever leaves it before the platform has heard of that is not led back. */
  latestCall?: string;
  /** Calls that she has been in since the app started: she knows whether she has left them. */
  visitedCalls?: string[];
  /** Someone is signed in and has passed her clinic's checks. */
  hasPatient: boolean;
  /** Some clinics call their patients outside the app. */
  isCalledElsewhere: boolean;
};

export type Move =
  | { kind: 'openGuide'; params: QueueRedirectParams }
  | { kind: 'openWaitingRoom'; params: QueueRedirectParams }
  /** The consultation is over. The rating may already be on its way, so this waits for it. */
  | { kind: 'leaveWaitingRoom'; attendanceId: string };

type Plan = {
  move?: Move;
  /** A professional who wants the patient back in the call. */
  call?: Call;
  /** Booked consultations that are about to start. */
  starting: ScheduledQueueList;
};

/** The patient is where she belongs, or in a talk that nobody may cut off. */
const leftAlone: (string | undefined)[] = [
  'AppointmentGuide',
  'WaitingRoomScheduled',
  'SatisfactionSurvey',
  'AttachedItems',
  'CallManager',
  'Vonage',
  'Torvix',
  'Zendesk',
  // These stacks go by their own name only until their first screen is drawn.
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

/** The calls that wait for the patient to come in. */
export const callsBegun = (immediate: ImmediateQueueList | null, scheduled: ScheduledQueueList | null) =>
  [immediateEntryOf(immediate), ...(scheduled ?? []).map(([, entry]) => entry)]
    .filter(hasBegun)
    .map(({ chamada = {} }) => callKeyOf(chamada));

function isStarting(entry: ScheduledQueueEntry, latestCall?: string) {
  const { status, statusAgendamento } = entry.filaAtendimento ?? {};
  if (isOver(entry) || (entry.chamada && callKeyOf(entry.chamada) === latestCall)) return false;
  // A professional who was late is waited for no less once he calls.
  if (isOneOf(statusAgendamento, 'INICIANDO_CONSULTA', 'ATRASADO_MEDICO_NOTIFICADO'))
    return isOneOf(status, attendanceStarted, callStarted);
  return status === callStarted && statusAgendamento === 'AGENDADO';
}

/** Where the state of the queue wants the patient to be, and what it has to tell her. */
export function planFor(situation: Situation): Plan {
  const { immediate, scheduled, route, attendanceInRoom, latestCall } = situation;
  const [attendanceId, waitedFor] = scheduled?.find(([id]) => id === attendanceInRoom) ?? [];
  if (attendanceId && waitedFor?.filaAtendimento?.status === attendanceFinished) {
    return { move: { kind: 'leaveWaitingRoom', attendanceId }, starting: [] };
  }
  if (!situation.hasPatient) return { starting: [] };
  const isCalledHere = !situation.isCalledElsewhere;
  if (route === 'WaitingRoom')
    return { call: isCalledHere ? callInRoom(situation) : undefined, starting: [] };
  if (leftAlone.includes(route)) return { starting: [] };

  const queue = immediateEntryOf(immediate);
  const move = isOver(queue) ? undefined : moveInQueue(queue, latestCall);
  // A professional on the line goes before one who is about to be.
  if (move?.kind === 'openWaitingRoom') return { move, starting: [] };
  const call = isCalledHere ? callAgain(situation) : undefined;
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

/** Whether a professional wants her in a call: again, or in one that she does not know and that has such a status. */
const wantsHer =
  (visited: string[] = [], ...statuses: string[]): IsWanted =>
  (call) =>
    call?.statusFila === callRestarted ||
    (call !== undefined && isOneOf(call.statusFila, ...statuses) && !visited.includes(callKeyOf(call)));

/** Systems show one notice at a time, so the first call counts. */
function callAgain({ immediate, scheduled, visitedCalls }: Situation): Call | undefined {
  const queue = immediateEntryOf(immediate);
  // After a restart of the app this is the way back into a call that still runs.
  const isWanted = wantsHer(visitedCalls, callRunning);
  if (!isOver(queue) && isWanted(queue.chamada)) return callOf(queue, false);
  return callOfAppointment(scheduled, isWanted);
}

/** The queue's room leads into the call of the queue, but knows nothing of her appointments. */
function callInRoom({ immediate, scheduled, visitedCalls }: Situation): Call | undefined {
  if (isCallStatus(statusOf(immediateEntryOf(immediate)))) return undefined;
  return callOfAppointment(scheduled, wantsHer(visitedCalls, callStarted, callRunning));
}

function callOfAppointment(scheduled: ScheduledQueueList | null, isWanted: IsWanted): Call | undefined {
  const booked = scheduled?.find(([, entry]) => {
    const { status, statusAgendamento } = entry.filaAtendimento ?? {};
    const isRestarted = status === callRestarted && statusAgendamento === 'AGENDADO';
    return !isOver(entry) && (isWanted(entry.chamada) || (isRestarted && entry.chamada));
  });
  return booked && callOf(booked[1], true);
}

import type { ApiEnvelope } from './types';

/** The platform agreed. */
type Accepted<T> = {
  kind: 'accepted';
  httpStatus: number;
  status?: number;
  msg?: string;
  object: T | null;
};

/** The platform said no; `msg` is its reason in words for the patient. */
type Refused = Omit<Accepted<unknown>, 'kind'> & { kind: 'refused' };

/** The session is over and could not be renewed. */
export type Unauthorized = { kind: 'unauthorized'; msg?: string };

/** Nothing came back: no connection, or the request was cancelled. That is no refusal. */
export type Unanswered = { kind: 'unanswered'; isCancelled: boolean };

export type Failure = Refused | Unauthorized | Unanswered;

/** What became of a request. Requests never throw. */
export type Answer<T> = Accepted<T> | Failure;

export type Reply = { kind: 'reply'; httpStatus: number; body: unknown };

/** Most endpoints give their verdict in the envelope, a few in the HTTP status. */
export type Judge = 'envelope' | 'http';

export function toAnswer<T>(reply: Reply | Unanswered, judge: Judge = 'envelope'): Answer<T> {
  if (reply.kind === 'unanswered') return reply;
  const { status, msg, object = null } = envelopeOf<T>(reply.body);
  if (reply.httpStatus === 401) return { kind: 'unauthorized', msg };
  // What comes without an envelope, as from a gateway or a firewall, is not the platform's verdict.
  if (status === undefined && (judge === 'envelope' || reply.httpStatus >= 400)) return noAnswer;
  // Trouble may be told by the envelope alone.
  const httpStatus = status !== undefined && status >= 500 ? status : reply.httpStatus;
  const verdict = judge === 'http' ? httpStatus : status;
  return { kind: verdict === 200 ? 'accepted' : 'refused', httpStatus, status, msg, object } as Answer<T>;
}

/** A server in trouble may answer with a page instead of an envelope. */
function envelopeOf<T>(body: unknown): Partial<ApiEnvelope<T>> {
  const envelope = (typeof body === 'object' && body !== null ? body : {}) as Partial<ApiEnvelope<T>>;
  if (typeof envelope.status !== 'number') return { msg: envelope.msg };
  return { ...envelope, object: withoutEmptyEntries(envelope.object) };
}

/** Lists of the platform may have entries that are null, which would break the screens. */
const withoutEmptyEntries = <T>(object: T): T =>
  Array.isArray(object) ? (object.filter((entry) => entry !== null) as T) : object;

export const noAnswer: Unanswered = { kind: 'unanswered', isCancelled: false };

/** A server in trouble, or with too much to do, refuses nobody, though it may give a reason. */
export const isOutage = (answer: Answer<unknown>) =>
  answer.kind === 'refused' && (answer.httpStatus >= 500 || answer.httpStatus === 429);

/** For questions whose refusal costs the patient something: an outage is no answer to them. */
export const decided = <T>(answer: Answer<T>): Answer<T> => (isOutage(answer) ? noAnswer : answer);

/** Some endpoints have done what they were asked for only where they send something back, whatever their status says. */
export const judgedByObject = <T>(answer: Answer<T>): Answer<T> =>
  answer.kind === 'accepted' || answer.kind === 'refused'
    ? ({ ...answer, kind: answer.object ? 'accepted' : 'refused' } as Answer<T>)
    : answer;

/**
 * The `object` of an accepted answer and null after a refusal. Undefined when the request was not decided (no
 * answer, an ended session, a server error): then the caller keeps what it knows.
 */
export function resultOf<T>(answer: Answer<T>): T | null | undefined {
  if (answer.kind === 'accepted') return answer.object;
  return answer.kind === 'refused' && !isOutage(answer) ? null : undefined;
}

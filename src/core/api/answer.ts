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
  const { httpStatus, body } = reply;
  const { status, msg, object = null } = envelopeOf<T>(body);
  if (httpStatus === 401) return { kind: 'unauthorized', msg };
  // Without an envelope the error comes from a gateway, and the platform has not decided anything.
  if (httpStatus >= 500 && status === undefined) return { kind: 'unanswered', isCancelled: false };
  const verdict = judge === 'http' ? httpStatus : status;
  return { kind: verdict === 200 ? 'accepted' : 'refused', httpStatus, status, msg, object } as Answer<T>;
}

/** A server in trouble may answer with a page instead of an envelope. */
const envelopeOf = <T>(body: unknown): Partial<ApiEnvelope<T>> =>
  typeof body === 'object' && body !== null ? body : {};

/**
 * The `object` of an accepted answer and null after a refusal. Undefined when the request was not decided (no
 * answer, an ended session, a server error): then the caller keeps what it knows.
 */
export function resultOf<T>(answer: Answer<T>): T | null | undefined {
  if (answer.kind === 'accepted') return answer.object;
  return answer.kind === 'refused' && answer.httpStatus < 500 ? null : undefined;
}

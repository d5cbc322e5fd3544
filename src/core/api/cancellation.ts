import type { Answer } from './answer';
import { patientApi } from './client';
import { path } from './path';
import type { Id } from './types';

export const listCancellationReasons = (token?: string) =>
  patientApi.get<{ id: Id; descricao?: string }[]>('/atendimento/listar/motivos-cancelamento', { token });

export const cancelBooked = (attendanceId: Id, reasonId: Id, token?: string) =>
  patientApi.post(
    '/atendimento/cancelar',
    { idAtendimento: attendanceId, motivoCancelamento: reasonId },
    { token },
  );

/** The two endpoints below cancel by a GET request. The timestamp keeps caches from answering it. */
const cancelByAddress = (address: string, token?: string): Promise<Answer<unknown>> =>
  patientApi.get(`${address}?_=${Date.now()}`, { token });

/** Cancels a booking that still waits for a professional. */
export const cancelUnassigned = (preQueueId: Id, token?: string) =>
  cancelByAddress(path`/atendimento/cancelar/token/${preQueueId}`, token);

export const cancelQueued = (protocolId: Id, reasonId: Id, token?: string) =>
  cancelByAddress(path`/atendimento/cancelar/imediato/${protocolId}/${reasonId}`, token);

import type { Id } from '@/core/api/types';
import type { PushData } from '@/platform/push/types';

/** Whether a message says that this call is over. In a family others may end meanwhile; some messages name none. */
export const tellsEndOf = (attendanceId?: Id, { chamadaEncerrada, idAtendimento }: PushData = {}) =>
  Boolean(chamadaEncerrada) &&
  (attendanceId === undefined ||
    idAtendimento === undefined ||
    String(idAtendimento) === String(attendanceId));

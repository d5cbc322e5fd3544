import type { Id } from '@/core/api/types';
import type { PushData } from '@/platform/push/types';

/**
 * Whether a push message reports the end of this call. It may be about the call of another family member. Messages
 * that name no attendance count for any call.
 */
export const reportsEndOf = (attendanceId?: Id, { chamadaEncerrada, idAtendimento }: PushData = {}) =>
  Boolean(chamadaEncerrada) &&
  (attendanceId === undefined ||
    idAtendimento === undefined ||
    String(idAtendimento) === String(attendanceId));

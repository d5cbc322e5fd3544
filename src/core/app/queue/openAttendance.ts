/*
 * Reminds the patient of an open attendance when the app goes to the background. The hook listens
 * for changes of the app state and reads both queues from the store at that moment. If
 * hasOpenAttendance finds an entry in progress, the notice under one fixed id is replaced.
 */
import { useEffect } from 'react';
import type { ImmediateQueueList, QueueEntry, ScheduledQueueList } from '@/core/api/types';
import { t } from '@/core/i18n';
import { watchAppState } from '@/platform/appState';
import { store } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { localNotificationService } from '../notices/localNotificationService';
import { channelId } from '../notices/noticeRecord';

const noticeId = 999;

const callCodes = ['CHAMADA_INICIADA', 'CHAMADA_REINICIADA'];
/**
 * A missing status becomes an empty text, which no list contains, so it counts as not open.
 */
const isOneOf = (status: string | undefined, codes: string[]) => codes.includes(status ?? '');

export function hasOpenAttendance(
  immediate: ImmediateQueueList | null,
  scheduled: ScheduledQueueList | null,
) {
  // For scheduled entries, CHAMADA_REINICIADA counts only in chamada.statusFila, not in
  // filaAtendimento.status.
  return (
    (immediate ?? []).some(([, { status }]: [string, QueueEntry]) =>
      isOneOf(status, ['ATENDIMENTO_INICIADO', ...callCodes]),
    ) ||
    (scheduled ?? []).some(
      ([, { chamada, filaAtendimento }]) =>
        isOneOf(filaAtendimento?.status, ['ATENDIMENTO_INICIADO', 'CHAMADA_INICIADA']) ||
        isOneOf(chamada?.statusFila, callCodes),
    )
  );
}

/** Whoever leaves the app while a professional is about to see her finds the way back among her notices. */
export function useOpenAttendanceNotice() {
  useEffect(
    () =>
      watchAppState(async (appState) => {
        const state = store.getState();
        if (appState !== 'background') return;
        if (!hasOpenAttendance(selectImmediateQueue(state), selectScheduledQueue(state))) return;
        // Awaited, so that the removal can't take away the notice posted next under the same id.
        await localNotificationService.removeDeliveredNotificationByID(noticeId);
        localNotificationService.showNotification(
          noticeId,
          undefined,
          t('others:routes.openAttendance'),
          undefined,
          { tag: `${channelId}_tag` },
        );
      }),
    [],
  );
}

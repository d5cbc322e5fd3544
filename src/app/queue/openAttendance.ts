import { useEffect } from 'react';
import type { ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { t } from '@/core/i18n';
import { immediateEntryOf, isOver } from '@/flows/queue/queueEntry';
import { watchAppState } from '@/platform/appState';
import { type RootState, store } from '@/store';
import { selectImmediateQueue } from '@/store/slices/firebaseImediateAppointments';
import { selectScheduledQueue } from '@/store/slices/firebaseScheduleAppointments';
import { localNotificationService } from '../notices/localNotificationService';
import { channelId } from '../notices/noticeRecord';

const noticeId = 999;

const { ATENDI_INI, CHAMADA_INI, CHAMADA_REINI } = AttendanceStatus;
const openStatuses: string[] = [ATENDI_INI, CHAMADA_INI, CHAMADA_REINI];

const isOpen = (entry: ScheduledQueueEntry) =>
  !isOver(entry) &&
  [entry.chamada?.statusFila, entry.filaAtendimento?.status].some((status = '') =>
    openStatuses.includes(status),
  );

function hasOpenAttendance(state: RootState) {
  const booked = (selectScheduledQueue(state) ?? []).map(([, entry]) => entry);
  return [immediateEntryOf(selectImmediateQueue(state)), ...booked].some(isOpen);
}

/** Whoever leaves the app while a professional is about to see her finds the way back among her notices. */
export function useOpenAttendanceNotice() {
  useEffect(
    () =>
      watchAppState(async (appState) => {
        if (appState !== 'background' || !hasOpenAttendance(store.getState())) return;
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

import { useEffect } from 'react';
import { t } from '@/core/i18n';
import { selectHasOpenAttendance } from '@/flows/queue/openAttendance';
import { watchAppState } from '@/platform/appState';
import { store } from '@/store';
import { localNotificationService } from '../notices/localNotificationService';
import { channelId } from '../notices/noticeRecord';

const noticeId = 999;

/** Whoever leaves the app while a professional is about to see her finds the way back among her notices. */
export function useOpenAttendanceNotice() {
  useEffect(
    () =>
      watchAppState(async (appState) => {
        if (appState !== 'background' || !selectHasOpenAttendance(store.getState())) return;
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

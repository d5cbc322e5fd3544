import { useEffect } from 'react';
import { t } from '@/core/i18n';
import { selectHasOpenAttendance } from '@/flows/queue/openAttendance';
import { currentAppState, watchAppState } from '@/platform/appState';
import { store } from '@/store';
import { localNotificationService } from '../notices/localNotificationService';
import { channelId } from '../notices/noticeRecord';

const noticeId = 999;

/** Whoever leaves the app while a professional is about to see her finds the way back among her notices. */
export function useOpenAttendanceNotice() {
  useEffect(
    () =>
      watchAppState(async (appState) => {
        if (appState === 'inactive') return;
        // Whoever is back needs it no more, and soon it would be wrong.
        await localNotificationService.removeDeliveredNotificationByID(noticeId);
        if (currentAppState() !== 'background' || !selectHasOpenAttendance(store.getState())) return;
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

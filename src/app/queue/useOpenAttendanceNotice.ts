import { useEffect } from 'react';
import { t } from '@/core/i18n';
import { selectHasOpenAttendance } from '@/flows/queue/openAttendance';
import { currentAppState, watchAppState } from '@/platform/appState';
import { store } from '@/store';
import { localNotificationService } from '../notices/localNotificationService';
import { channelId } from '../notices/noticeRecord';

/** A fixed id, by which the notice can be removed later. */
const noticeId = 999;

/** Posts a notice when the patient leaves the app while a professional is about to see them. It is the way back. */
export function useOpenAttendanceNotice() {
  useEffect(
    () =>
      watchAppState(async (appState) => {
        if (appState === 'inactive') return;
        // Back in the app, the patient no longer needs the notice, and it would soon be wrong.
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

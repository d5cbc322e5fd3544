import { useState } from 'react';
import type { PartnerVideo } from '@/core/api/types';
import { t } from '@/core/i18n';
import { store, useAppSelector } from '@/store';
import { logCustomBrazeEvent } from '@/store/analytics';
import { selectWatchedVideos, watchedVideosId } from '@/store/slices/watchedVideosId';
import { getStatus } from './getStatus';
import { reportWatchedVideo } from './videoEnds';

/** A course in which watching a video unlocks the next one. */
export function useCourse(videos: PartnerVideo[]) {
  const { statusOf, progress } = getStatus(videos, useAppSelector(selectWatchedVideos));
  const [current, setCurrent] = useState<PartnerVideo>();
  /** The number of taps on locked videos, and whether the notice about them shows. Each tap starts a new notice. */
  const [lockNotice, setLockNotice] = useState({ taps: 0, isShown: false });
  const close = () => setCurrent(undefined);
  const closeLockNotice = () => setLockNotice(({ taps }) => ({ taps, isShown: false }));

  return {
    statusOf,
    progress,
    current,
    close,
    open(video: PartnerVideo) {
      if (statusOf(video) === 'locked')
        return setLockNotice(({ taps }) => ({ taps: taps + 1, isShown: true }));
      closeLockNotice();
      logCustomBrazeEvent(t('tags:partnerVideos.nonComunicationVideos'));
      setCurrent(video);
    },
    /** Unlocks the next video at once, without waiting for the report to the platform. */
    handleEndVideo(video: PartnerVideo) {
      close();
      store.dispatch(watchedVideosId([...selectWatchedVideos(store.getState()), video.id]));
      reportWatchedVideo(video.id);
    },
    lockNotice,
    closeLockNotice,
  };
}

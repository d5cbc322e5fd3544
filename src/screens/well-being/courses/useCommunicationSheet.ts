import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { listCourseVideos } from '@/core/api/courses';
import type { RootRoutes } from '@/core/navigation';
import { forPatient } from '@/flows/loading/forPatient';
import { useNewestRun } from '@/flows/loading/newestRun';
import { useAppDispatch } from '@/store';
import { redirectScreenError } from '@/store/slices/redirectScreenError';
import { watchedVideosId } from '@/store/slices/watchedVideosId';
import { report } from '../parts/report';
import type { CommunicationSheetProps } from './ModalNonViolentCommunicationPartner';
import { tellMissedEnds } from './videoEnds';

const tags = 'tags:modalNonViolentCommunicationPartner';

export function useCommunicationSheet({
  makeInvisible,
  makeVisible,
}: Pick<CommunicationSheetProps, 'makeInvisible' | 'makeVisible'>) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const dispatch = useAppDispatch();
  const after = useAfterSheet();
  const begin = useNewestRun();
  const [isLoading, setIsLoading] = useState(false);
  const [isBookOpen, setIsBookOpen] = useState(false);

  /** A list that is still on its way leads nobody anywhere. */
  function close() {
    begin();
    setIsLoading(false);
    makeInvisible();
  }

  return {
    isLoading,
    isBookOpen,
    close,

    openPdfModal() {
      report(`${tags}.openPDF`);
      close();
      after(() => setIsBookOpen(true));
    },
    closePdfModal() {
      setIsBookOpen(false);
      after(makeVisible);
    },

    /** Asks for the course, and opens it. */
    async getData() {
      report(`${tags}.openVideo`);
      const isNewest = begin();
      setIsLoading(true);
      const missed = await tellMissedEnds();
      const videos = await forPatient(listCourseVideos);
      if (!isNewest()) return;
      // A call may have come meanwhile, and the hub shows its banner only for what she was waiting for.
      const isAwaited = navigation.isFocused();
      close();
      if (!isAwaited || (videos && 'kind' in videos)) return;
      if (!videos) return void dispatch(redirectScreenError(true));
      const watched = videos.filter((video) => video.watched).map(({ id }) => id);
      dispatch(watchedVideosId([...watched, ...missed]));
      navigation.navigate('Home', {
        screen: 'PartnerVideos',
        params: { data: { videos }, from: 'nonViolance' },
      });
    },
  };
}

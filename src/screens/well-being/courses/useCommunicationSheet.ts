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
import { repeatFailedReports } from './videoEnds';

const tags = 'tags:modalNonViolentCommunicationPartner';

export function useCommunicationSheet({
  makeInvisible,
  makeVisible,
}: Pick<CommunicationSheetProps, 'makeInvisible' | 'makeVisible'>) {
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const dispatch = useAppDispatch();
  const afterSheet = useAfterSheet();
  const runs = useNewestRun();
  const [isLoading, setIsLoading] = useState(false);
  const [isBookOpen, setIsBookOpen] = useState(false);

  /** Closes the sheet. If the course is still loading, it will not open any more. */
  function close() {
    runs.cancel();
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
      afterSheet(() => setIsBookOpen(true));
    },
    closePdfModal() {
      setIsBookOpen(false);
      afterSheet(makeVisible);
    },

    /** Loads the video course and opens it. */
    async getData() {
      report(`${tags}.openVideo`);
      const isNewest = runs.start();
      setIsLoading(true);
      const unreported = await repeatFailedReports();
      const videos = await forPatient(listCourseVideos);
      if (!isNewest()) return;
      // If a call has come meanwhile, the course does not open, and the hub shows no error about it later. The same
      // applies if another patient is in use: `videos` is then not a list, but an object with a `kind`.
      const isInFront = navigation.isFocused();
      close();
      if (!isInFront || (videos && 'kind' in videos)) return;
      if (!videos) return void dispatch(redirectScreenError(true));
      const watched = videos.filter((video) => video.watched).map(({ id }) => id);
      dispatch(watchedVideosId([...watched, ...unreported]));
      navigation.navigate('Home', {
        screen: 'PartnerVideos',
        params: { data: { videos }, from: 'nonViolance' },
      });
    },
  };
}

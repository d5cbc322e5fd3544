import { useTranslation } from 'react-i18next';
import { useScreen } from '@/core/navigation';
import { store } from '@/store';
import { selectPlatformReview } from '@/store/slices/ratingPlatform';
import { selectProfessionalReview } from '@/store/slices/ratingProfessional';
import { attendanceRating } from '../saving/attendanceRating';
import { saveRating } from '../saving/saveRating';
import { ScorePage } from './ScorePage';

/** The last question. Its answer completes the rating, which is then sent. */
export default function RecommendOurPlatform() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'RecommendOurPlatform'>();
  const { professionalNPS, appointmentDetail, avaliaProfissional } = params;

  function send(platformNPS: number) {
    const state = store.getState();
    const professional = selectProfessionalReview(state);
    const platform = selectPlatformReview(state);
    saveRating(attendanceRating({ ...params, platformNPS, professional, platform }));
    navigation.navigate('RateFinished', {
      avaliaProfissional,
      professionalNPS,
      appointmentDetail,
      platformNPS,
      professionalRate: professional.rate,
      platformRate: platform.rate,
    });
  }

  return (
    <ScorePage
      section="recommendOurPlatform"
      tookPlace={avaliaProfissional}
      question={t('screens:rateUs.recommendOurPlatform.scale')}
      onScored={send}
    />
  );
}

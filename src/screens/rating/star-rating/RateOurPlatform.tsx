import { useTranslation } from 'react-i18next';
import { useScreen } from '@/core/navigation';
import { useAppDispatch } from '@/store';
import {
  clearPlatformReview,
  storePlatformComment,
  storePlatformCompliments,
  storePlatformImproves,
  storePlatformRate,
} from '@/store/slices/ratingPlatform';
import { clearProfessionalReview } from '@/store/slices/ratingProfessional';
import type { Review } from '@/store/slices/review';
import { StarPage } from './StarPage';
import { platformTags } from './tags';

export default function RateOurPlatform() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'RateOurPlatform'>();
  const { professionalNPS, appointmentDetail, avaliaProfissional, atendimentoSemChamada } = params;

  function openNext({ rate, comment, compliments, improves }: Review) {
    dispatch(storePlatformRate(rate));
    dispatch(storePlatformComment(comment));
    dispatch(storePlatformCompliments(compliments));
    dispatch(storePlatformImproves(improves));
    navigation.navigate('RecommendOurPlatform', {
      professionalNPS,
      appointmentDetail,
      avaliaProfissional,
      atendimentoSemChamada,
    });
  }

  function clearAnswers() {
    dispatch(clearProfessionalReview());
    dispatch(clearPlatformReview());
  }

  return (
    <StarPage
      section="rateOurPlatform"
      tookPlace={avaliaProfissional}
      title={t('screens:rateUs.rateOurPlatform.rateThePlatform')}
      tags={platformTags}
      onRated={openNext}
      clearAnswers={clearAnswers}
    />
  );
}

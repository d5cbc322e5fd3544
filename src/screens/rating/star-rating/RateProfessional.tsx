import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, View } from 'react-native';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { useScreen } from '@/core/navigation';
import { stopRinging } from '@/platform/ringtone';
import { useAppDispatch } from '@/store';
import {
  clearProfessionalReview,
  storeProfessionalComment,
  storeProfessionalCompliments,
  storeProfessionalImproves,
  storeProfessionalRate,
} from '@/store/slices/ratingProfessional';
import type { Review } from '@/store/slices/review';
import { IndicateFriendFreeAttendanceModal } from '../referral/IndicateFriendFreeAttendanceModal';
import { useReferralOffer } from '../referral/useReferralOffer';
import { StarPage } from './StarPage';
import { professionalTags } from './tags';

export default function RateProfessional() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { navigation, params } = useScreen<'RateProfessional'>();
  const { appointmentDetail, avaliaProfissional } = params;
  const { offer, close } = useReferralOffer();
  // The phone may still ring if the call ended before the patient answered it.
  useEffect(stopRinging, []);

  function openNext({ comment, rate, compliments, improves }: Review) {
    dispatch(storeProfessionalComment(comment));
    dispatch(storeProfessionalRate(rate));
    dispatch(storeProfessionalCompliments(compliments));
    dispatch(storeProfessionalImproves(improves));
    navigation.navigate('RecommendProfessional', { appointmentDetail, avaliaProfissional });
  }

  const name = capitalizeWords(appointmentDetail.nomeProfissional ?? '');
  return (
    <>
      {/* Hides the page from screen readers while the invitation covers it. Not in browsers, because there the keyboard
          still reaches the controls of the page. */}
      <View style={{ flex: 1 }} aria-hidden={offer.isVisible && Platform.OS !== 'web'}>
        <StarPage
          section="rateProfessional"
          tookPlace={avaliaProfissional}
          title={`${t('screens:rateUs.rateProfessional.rateThe')} ${name}`.trim()}
          tags={professionalTags}
          onRated={openNext}
          clearAnswers={() => dispatch(clearProfessionalReview())}
        />
      </View>
      <IndicateFriendFreeAttendanceModal {...offer} setInvisible={close} />
    </>
  );
}

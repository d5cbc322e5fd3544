import { useTranslation } from 'react-i18next';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { useScreen } from '@/core/navigation';
import { ScorePage } from './ScorePage';

export default function RecommendProfessional() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'RecommendProfessional'>();
  const { appointmentDetail, avaliaProfissional } = params;

  return (
    <ScorePage
      section="recommendProfessional"
      tookPlace={avaliaProfissional}
      question={t('screens:rateUs.recommendProfessional.scale')}
      name={capitalizeWords(appointmentDetail.nomeProfissional ?? '')}
      rest={t('screens:rateUs.recommendProfessional.familyOrFriend')}
      onScored={(professionalNPS) =>
        navigation.navigate('RateOurPlatform', { appointmentDetail, professionalNPS, avaliaProfissional })
      }
    />
  );
}

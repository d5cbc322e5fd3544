import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { WellBeing } from '@/assets/drawings/home';
import { OfferCard } from '@/components/offer-card/OfferCard';
import { isWhiteLabel, type RootRoutes, tabNames } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { logCustomBrazeEvent, logCustomEvent } from '@/store/analytics';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** The card of the well-being programme. Opens the tab of the programme. */
export function CardBemEstar() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const profile = useAppSelector(selectChosenProfile);
  const isWhiteLabelled = isWhiteLabel(profile);

  function openProgramme() {
    logCustomEvent('Pac_Home_VLMPlus');
    logCustomBrazeEvent(t('tags:professionalTypeList.btnVelmoraPlus'));
    navigation.navigate('Home', { screen: 'BottomTabs', params: { screen: tabNames.plus(profile) } });
  }

  return (
    <OfferCard
      title={t(`components:professionalTypeList.${isWhiteLabelled ? 'tiravoPlus' : 'velmoraPlus'}`)}
      description={t(
        `components:professionalTypeList.${isWhiteLabelled ? 'tiravoPlusDescription' : 'hereYouHave'}`,
      )}
      art={<ThemedSvgImage svg={<WellBeing height={140} />} />}
      onPress={openProgramme}
    />
  );
}

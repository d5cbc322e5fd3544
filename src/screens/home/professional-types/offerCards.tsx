import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { Benefits, WellBeing } from '@/assets/drawings/home';
import { isWhiteLabel, type RootRoutes, tabNames } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { logCustomBrazeEvent, logCustomEvent } from '@/store/analytics';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { Card } from './Card';

/** The well-being programme, which has a tab of its own. */
export function CardBemEstar() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const profile = useAppSelector(selectChosenProfile);
  const hasOtherName = isWhiteLabel(profile);

  function openProgramme() {
    logCustomEvent('Pac_Home_VLMPlus');
    logCustomBrazeEvent(t('tags:professionalTypeList.btnVelmoraPlus'));
    navigation.navigate('Home', { screen: 'BottomTabs', params: { screen: tabNames.plus(profile) } });
  }

  return (
    <Card
      title={t(`components:professionalTypeList.${hasOtherName ? 'tiravoPlus' : 'velmoraPlus'}`)}
      description={t(
        `components:professionalTypeList.${hasOtherName ? 'tiravoPlusDescription' : 'hereYouHave'}`,
      )}
      art={<ThemedSvgImage svg={<WellBeing height={140} />} />}
      onPress={openProgramme}
    />
  );
}

export function CardSMB() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  return (
    <Card
      title={t('components:professionalTypeList.myBenefits')}
      description={t('components:professionalTypeList.hereYouAccess')}
      art={<ThemedSvgImage svg={<Benefits height={140} />} />}
      onPress={() => navigation.navigate('Benefits')}
    />
  );
}

import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { LookForUpdate } from '@/assets/drawings/app';
import { Notice } from '@/components/page/Notice';
import { Page } from '@/components/page/Page';
import { type RootRoutes, startTab } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectPatientId } from '@/store/slices/chosenClinic';

/** Stands where a screen is still to come, with the ways out. Journeys know it by its route's name. */
export default function Placeholder() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const { name } = useRoute();
  const isSignedIn = useAppSelector(selectIsSignedIn);
  const hasPatient = useAppSelector((state) => selectPatientId(state) !== undefined);

  const goHome = () =>
    isSignedIn && hasPatient
      ? navigation.navigate('Home', startTab())
      : navigation.navigate('Auth', { screen: isSignedIn ? 'Multiprofile' : 'Login' });

  return (
    <View testID={name} style={{ flex: 1 }}>
      <Page onBack={() => (navigation.canGoBack() ? navigation.goBack() : goHome())}>
        <Notice
          drawing={<LookForUpdate />}
          title={t('controls:underConstruction')}
          action={{ title: t('controls:home'), onPress: goHome }}
        />
      </Page>
    </View>
  );
}

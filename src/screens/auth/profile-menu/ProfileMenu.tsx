import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { ThemeAssets } from '@/core/brand';
import { type AuthRoutes, preventGoBack, type RootRoutes } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { store, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectGreetingName } from '@/store/patientName';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectProfiles } from '@/store/slices/user';
import { getUserDetails } from '@/store/slices/userDetails';

type ProfileNavigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'Profile'>;

export default function ProfileMenu() {
  const { t } = useTranslation();
  const colors = useColors();
  const navigation = useNavigation<ProfileNavigation>();
  const firstName = useAppSelector(selectGreetingName);
  const hasOtherProfiles = useAppSelector((state) => selectProfiles(state).length > 1);
  const [step, setStep] = useState<'menu' | 'confirming'>('menu');
  useFreshDetails();

  // Going back always leads home: at most the login lies below the menu.
  useEffect(
    () => preventGoBack(navigation, () => navigation.navigate('Home', { screen: 'BottomTabs' })),
    [navigation],
  );

  function changePassword() {
    logCustomEvent('BTN_Perfil_Senha');
    navigation.navigate('ChangePassword');
  }

  function openHelp() {
    logCustomEvent('BTN_Perfil_Ajuda');
    navigation.navigate('FAQ', { profileScreen: true });
  }

  /** This profile stays in use, and its calls ring here, until another one is chosen. */
  function changeAccount() {
    logCustomEvent('Pac_Perfil_Mudar_Perfil');
    navigation.navigate('Multiprofile', {
      refreshMultiprofile: true,
      showModal: false,
      fromLogin: false,
      labelPerfis: t('auth:profile.whatToDo'),
      labelSubtitle: t('auth:profile.chooseClinic'),
    });
  }

  function askToSignOut() {
    logCustomEvent('BTN_Perfil_Sair');
    setStep('confirming');
  }

  function signOut() {
    setStep('menu');
    if (fullSignOut(['Splash'])) logCustomEvent('clique_sair_t');
  }

  return (
    <>
      <Page
        ground="light"
        title={firstName}
        onBack={navigation.goBack}
        foot={<Link label={t('auth:profile.logout')} onPress={askToSignOut} />}
      >
        <View style={styles.rows}>
          {ThemeAssets.appType !== 'orquilo' && (
            <Row
              picture={<Icon name="lock" color={colors.primary[300]} />}
              title={t('auth:profile.password')}
              text={t('auth:profile.changePassword')}
              onPress={changePassword}
            />
          )}
          <Row
            picture={<Icon name="headset" color={colors.primary[300]} />}
            title={t('auth:profile.help')}
            text={t('auth:profile.takeDoubt')}
            onPress={openHelp}
          />
          {hasOtherProfiles && (
            <Row
              picture={<Icon name="users" color={colors.primary[300]} />}
              title={t('auth:profile.account')}
              text={t('auth:profile.changeAccount')}
              onPress={changeAccount}
            />
          )}
        </View>
      </Page>
      <SimpleModal
        modalVisible={step === 'confirming'}
        modalMessage={t('auth:profile.logout')}
        subtitle={t('auth:profile.hasSure')}
        twoButtons
        titleButton1={t('auth:profile.goBack')}
        onPress1={() => setStep('menu')}
        titleButton2={t('auth:profile.goOut')}
        onPress2={signOut}
      />
    </>
  );
}

/** Each return to the menu shows what the platform knows by now. */
function useFreshDetails() {
  const isInFront = useIsFocused();
  const load = useEffectEvent(() => {
    const state = store.getState();
    store.dispatch(getUserDetails(selectPatientId(state), selectClinicToken(state)));
  });
  useEffect(() => {
    if (isInFront) load();
  }, [isInFront]);
}

const styles = StyleSheet.create({ rows: { gap: 12 } });

import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { Link } from '@/components/link/Link';
import { OverlayLoader } from '@/components/loader/OverlayLoader';
import { MenuRowButton } from '@/components/menu-row-button/MenuRowButton';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import { ThemeAssets } from '@/core/brand';
import { type AuthRoutes, preventGoBack, type RootRoutes } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { fullSignOut } from '@/flows/sign-out/fullSignOut';
import { store, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectGreetingName } from '@/store/patientName';
import { selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectProfiles } from '@/store/slices/user';
import { getUserDetails } from '@/store/slices/userDetails';
import { MenuDrawing } from './drawings';

type ProfileNavigation = NativeStackNavigationProp<AuthRoutes & RootRoutes, 'Profile'>;

export default function ProfileMenu() {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<ProfileNavigation>();
  const firstName = useAppSelector(selectGreetingName);
  const hasOtherProfiles = useAppSelector((state) => selectProfiles(state).length > 1);
  const [step, setStep] = useState<'menu' | 'confirming' | 'leaving'>('menu');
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

  async function signOut() {
    setStep('leaving');
    if (await fullSignOut(['Splash'])) logCustomEvent('clique_sair_t');
    setStep('menu');
  }

  return (
    <View style={styles.screen}>
      <Header label={firstName} icon="back" handlePress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page}>
        {ThemeAssets.appType !== 'orquilo' && (
          <MenuRowButton
            Svg={<MenuDrawing shape="padlock" />}
            title={t('auth:profile.password')}
            subtitle={t('auth:profile.changePassword')}
            onPress={changePassword}
            {...row}
          />
        )}
        {hasOtherProfiles && (
          <MenuRowButton
            Svg={<MenuDrawing shape="people" />}
            title={t('auth:profile.account')}
            subtitle={t('auth:profile.changeAccount')}
            onPress={changeAccount}
            {...row}
          />
        )}
        <Link label={t('auth:profile.logout')} onPress={askToSignOut} />
        <View style={styles.footer}>
          <VersionFooter />
        </View>
      </ScrollView>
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
      <OverlayLoader loading={step === 'leaving'} />
    </View>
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

const row = { width: '100%', minHeight: 64, margin: 0, marginBottom: 8 } as const;

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  page: { flexGrow: 1, paddingTop: 16 },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
}));

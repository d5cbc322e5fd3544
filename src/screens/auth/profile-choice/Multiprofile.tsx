import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { HandleExitApp } from '@/components/handle-exit-app/HandleExitApp';
import { Header } from '@/components/header/Header';
import { Link } from '@/components/link/Link';
import { BusySign } from '@/components/loader/BusySign';
import { Logo } from '@/components/logo/Logo';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Text } from '@/components/text/Text';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import type { ProfileEntry } from '@/core/api/types';
import { makeStyles } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectIsSignInUnanswered, selectSignInMessage } from '@/store/slices/auth';
import { modalOut, selectIsSignInFailureShown } from '@/store/slices/modal';
import { selectProfiles } from '@/store/slices/user';
import { ProfileCard } from './ProfileCard';
import { SpecialtiesSheet } from './SpecialtiesSheet';
import { type ChoiceNavigation, type ChoiceRoute, useProfileChoice } from './useProfileChoice';
import { useRelogin } from './useRelogin';

/** Lists the patients of a login, to choose whose clinic to enter. */
export default function Multiprofile() {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<ChoiceNavigation>();
  const showModal = useRoute<ChoiceRoute>().params?.showModal;
  const profiles = useAppSelector(selectProfiles);
  const { chooseProfile, busyIndex, refusal, closeRefusal } = useProfileChoice();
  const isHeldBack = useHeldBackList();
  const [explained, setExplained] = useState<ProfileEntry>();
  const hasSheet = profiles.some(({ flagDesabilitarHub }) => flagDesabilitarHub);
  useRelogin(busyIndex !== undefined);

  function askForHelp() {
    logCustomEvent('Pac_MultiPerfil_Ajuda');
    navigation.navigate('Zendesk', {});
  }

  const renderProfiles = () =>
    profiles.map(
      (entry, index) =>
        entry.usuario && (
          <ProfileCard
            key={entry.usuario.paciente?.id ?? index}
            entry={entry}
            isBusy={index === busyIndex}
            onChoose={() => chooseProfile(entry, index)}
            onShowSpecialties={hasSheet ? () => setExplained(entry) : undefined}
          />
        ),
    );

  return (
    <View style={styles.screen}>
      {showModal === false && (
        <Header
          label={t('auth:profile.changeAccount')}
          icon="back"
          handlePress={() => navigation.navigate('Profile')}
        />
      )}
      <ScrollView contentContainerStyle={styles.page}>
        <Logo style={styles.logo} />
        <Text role="heading" aria-level={1} face="bold" size="title" style={styles.title}>
          {t('auth:multiprofile.whatAccount')}
        </Text>
        <View style={styles.list}>{isHeldBack ? <BusySign style={styles.loader} /> : renderProfiles()}</View>
        <Link label={t('auth:multiprofile.needHelp')} onPress={askForHelp} />
        <VersionFooter />
      </ScrollView>
      <SpecialtiesSheet entry={explained} onClose={() => setExplained(undefined)} />
      <SimpleModal modalVisible={refusal !== ''} modalMessage={refusal} onPress={closeRefusal} />
      <SessionError />
      <HandleExitApp showModal={showModal} />
    </View>
  );
}

/** Holds the old list back for two seconds, in which the silent sign-in can renew it. */
function useHeldBackList() {
  const navigation = useNavigation<ChoiceNavigation>();
  const { params } = useRoute<ChoiceRoute>();
  const [isHeldBack, setIsHeldBack] = useState(Boolean(params?.refreshMultiprofile));

  useEffect(() => {
    if (!isHeldBack) return;
    const handleRefresh = () => {
      setIsHeldBack(false);
      navigation.setParams({ refreshMultiprofile: false });
    };
    const timer = setTimeout(handleRefresh, 2000);
    return () => clearTimeout(timer);
  }, [isHeldBack, navigation]);

  return isHeldBack;
}

function SessionError() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const isInFront = useIsFocused();
  const isRaised = useAppSelector(selectIsSignInFailureShown);
  const isUnanswered = useAppSelector(selectIsSignInUnanswered);
  const connectionProblem = useAppSelector(selectSignInMessage);

  return (
    <SimpleModal
      modalVisible={isInFront && isRaised}
      modalMessage={isUnanswered ? connectionProblem : t('others:magicLinks.error')}
      onPress={() => dispatch(modalOut())}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  page: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingTop: 32,
  },
  logo: { marginBottom: 24 },
  title: { marginBottom: 24, paddingHorizontal: 32, textAlign: 'center' },
  list: { flexGrow: 1, gap: 16 },
  loader: { marginTop: 48 },
}));

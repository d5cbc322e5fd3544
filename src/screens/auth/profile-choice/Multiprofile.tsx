import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { HandleExitApp } from '@/components/handle-exit-app/HandleExitApp';
import { Link } from '@/components/link/Link';
import { BusySign } from '@/components/loader/BusySign';
import { Logo } from '@/components/logo/Logo';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Page } from '@/components/page/Page';
import { SignOutLink } from '@/components/sign-out/SignOutLink';
import type { ProfileEntry } from '@/core/api/types';
import { openSupport } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectIsSignInUnanswered, selectSignInMessage } from '@/store/slices/auth';
import { modalOut, selectIsSignInFailureShown } from '@/store/slices/modal';
import { selectProfiles } from '@/store/slices/user';
import { ProfileCard } from './ProfileCard';
import { SpecialtiesSheet } from './SpecialtiesSheet';
import { type ChoiceNavigation, type ChoiceRoute, useProfileChoice } from './useProfileChoice';
import { useRelogin } from './useRelogin';

/** Lists the patients of a login. The patient chooses whose clinic to enter. */
export default function Multiprofile() {
  const { t } = useTranslation();
  const colors = useColors();
  const navigation = useNavigation<ChoiceNavigation>();
  const showModal = useRoute<ChoiceRoute>().params?.showModal;
  const profiles = useAppSelector(selectProfiles);
  const { chooseProfile, busyIndex, refusal, closeRefusal } = useProfileChoice();
  const isListHidden = useHiddenList();
  const [sheetEntry, setSheetEntry] = useState<ProfileEntry>();
  // One such profile is enough for all cards to show their professional types in the sheet.
  const hasSheet = profiles.some(({ flagDesabilitarHub }) => flagDesabilitarHub);
  useRelogin(busyIndex !== undefined);

  function askForHelp() {
    logCustomEvent('Pac_MultiPerfil_Ajuda');
    openSupport();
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
            onShowSpecialties={hasSheet ? () => setSheetEntry(entry) : undefined}
          />
        ),
    );

  return (
    <>
      <Page
        background="light"
        title={t('auth:profile.changeAccount')}
        // Right after a sign-in, there is no screen to go back to.
        onBack={showModal === false ? () => navigation.navigate('Profile') : undefined}
        bar={
          showModal === false ? undefined : (
            <Logo style={[styles.logo, { borderColor: colors.neutral[100] }]} />
          )
        }
        heading={t('auth:multiprofile.whatAccount')}
        footer={<Link label={t('auth:multiprofile.needHelp')} onPress={askForHelp} />}
      >
        <View style={styles.list}>
          {isListHidden ? <BusySign style={styles.loader} /> : renderProfiles()}
        </View>
        {/* Only needed after a sign-in, because the profile menu has this link, too. */}
        {showModal !== false && <SignOutLink />}
      </Page>
      <SpecialtiesSheet entry={sheetEntry} onClose={() => setSheetEntry(undefined)} />
      <SimpleModal modalVisible={refusal !== ''} modalMessage={refusal} onPress={closeRefusal} />
      <SessionError />
      <HandleExitApp showModal={showModal} />
    </>
  );
}

/** Whether to hide the list. An old list is hidden for two seconds, in which the silent sign-in may renew it. */
function useHiddenList() {
  const navigation = useNavigation<ChoiceNavigation>();
  const { params } = useRoute<ChoiceRoute>();
  const [isListHidden, setIsListHidden] = useState(Boolean(params?.refreshMultiprofile));

  useEffect(() => {
    if (!isListHidden) return;
    const handleRefresh = () => {
      setIsListHidden(false);
      navigation.setParams({ refreshMultiprofile: false });
    };
    const timer = setTimeout(handleRefresh, 2000);
    return () => clearTimeout(timer);
  }, [isListHidden, navigation]);

  return isListHidden;
}

/** Shows that a session has expired, or that the silent sign-in got no answer. */
function SessionError() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hasFailed = useAppSelector(selectIsSignInFailureShown);
  const isUnanswered = useAppSelector(selectIsSignInUnanswered);
  const connectionProblem = useAppSelector(selectSignInMessage);

  return (
    <SimpleModal
      modalVisible={hasFailed}
      modalMessage={isUnanswered ? connectionProblem : t('others:magicLinks.error')}
      onPress={() => dispatch(modalOut())}
    />
  );
}

const styles = StyleSheet.create({
  logo: { paddingTop: 32, paddingBottom: 16, borderBottomWidth: 1, backgroundColor: '#fff' },
  list: { gap: 12 },
  loader: { marginTop: 48 },
});

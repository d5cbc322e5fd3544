import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { SignOutLink } from '@/components/sign-out/SignOutLink';
import { ThemeAssets } from '@/core/brand';
import { preventGoBack, useScreen } from '@/core/navigation';
import { useColors } from '@/core/theme';
import { store, useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectGreetingName } from '@/store/patientName';
import { selectChosenProfile, selectClinicToken, selectPatientId } from '@/store/slices/chosenClinic';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { creditCardListRequest } from '@/store/slices/creditCardList';
import { selectHasProfileChoice } from '@/store/slices/user';
import { getUserDetails, selectUserDetails } from '@/store/slices/userDetails';
import ProfileImage from '../photo/ProfileImage';
import { SmallModal } from './SmallModal';
import { useLabsItem } from './useLabsItem';

/** Whether the menu leads to the patient's data, password and cards. It does not for "orquilo". */
const hasRecord = ThemeAssets.appType !== 'orquilo';

/** The menu about the patient in use: their data, cards and exams, another profile, and the sign-out. */
export default function ProfileMenu() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'Profile'>();
  const name = useAppSelector(selectGreetingName);
  const photo = useAppSelector(
    (state) =>
      selectUserDetails(state).urlFoto ||
      (ThemeAssets.appType === 'velmora' ? undefined : selectChosenProfile(state).urlFoto),
  );
  const hasCards = useAppSelector((state) => Boolean(selectClinicData(state)?.flagPermiteConsultaParticular));
  const hasProfileChoice = useAppSelector(selectHasProfileChoice);
  const labs = useLabsItem();
  useFreshRecords();

  // Going back always leads to the home screen, because there is nothing but the login below the menu.
  useEffect(
    () => preventGoBack(navigation, () => navigation.navigate('Home', { screen: 'BottomTabs' })),
    [navigation],
  );

  /**
   * Opens the choice of profiles. Until the patient chooses another one, this profile stays in use and its
   * calls still ring.
   */
  const changeAccount = () =>
    navigation.navigate('Multiprofile', {
      refreshMultiprofile: true,
      showModal: false,
      fromLogin: false,
      labelPerfis: t('auth:profile.whatToDo'),
      labelSubtitle: t('auth:profile.chooseClinic'),
    });

  return (
    <>
      <Page background="light" onBack={navigation.goBack} backIcon="home">
        <ProfileImage image={photo} userName={name} />
        <View style={{ gap: 12 }}>
          {hasRecord && (
            <>
              <Item
                icon="idCard"
                title={t('auth:profile.personalInfo')}
                text={t('auth:profile.editData')}
                event="BTN_Perfil_InformacoesPessoais"
                onPress={() => navigation.navigate('PersonalInformation')}
              />
              <Item
                icon="lock"
                title={t('auth:profile.password')}
                text={t('auth:profile.changePassword')}
                event="BTN_Perfil_Senha"
                onPress={() => navigation.navigate('ChangePassword')}
              />
            </>
          )}
          {hasRecord && hasCards && (
            <Item
              icon="card"
              title={t('auth:profile.cards')}
              text={t('auth:profile.handleCards')}
              event="BTN_Perfil_Meus_cartoes"
              onPress={() => navigation.navigate('MyCards')}
            />
          )}
          <Item
            icon="headset"
            title={t('auth:profile.help')}
            text={t('auth:profile.takeDoubt')}
            event="BTN_Perfil_Ajuda"
            onPress={() => navigation.navigate('FAQ', { profileScreen: true })}
          />
          {hasProfileChoice && (
            <Item
              icon="users"
              title={t('auth:profile.account')}
              text={t('auth:profile.changeAccount')}
              event="Pac_Perfil_Mudar_Perfil"
              onPress={changeAccount}
            />
          )}
          {labs === 'connect' && (
            <Item
              icon="link"
              title={t('auth:profile.connectLabs')}
              text={t('auth:profile.connectToSee')}
              onPress={() => navigation.navigate('Home', { screen: 'ConnectLabForm' })}
            />
          )}
          {labs === 'exams' && (
            <Item
              icon="file"
              title={t('auth:profile.myExams')}
              text={t('auth:profile.examsHistory')}
              onPress={() =>
                navigation.navigate('Home', { screen: 'BottomTabs', params: { screen: 'LabExamsDashboard' } })
              }
            />
          )}
        </View>
        <SignOutLink />
      </Page>
      <SmallModal
        title={t('auth:profile.success')}
        status="success"
        light
        buttonTitle="X"
        isVisible={Boolean(params.modalConfirmation)}
        onPress={() => navigation.setParams({ modalConfirmation: false })}
      />
    </>
  );
}

type ItemProps = { icon: IconName; title: string; text: string; event?: string; onPress: () => void };

function Item({ icon, event, onPress, ...texts }: ItemProps) {
  const colors = useColors();
  return (
    <Row
      {...texts}
      picture={<Icon name={icon} color={colors.primary[300]} />}
      onPress={() => {
        if (event) logCustomEvent(event);
        onPress();
      }}
    />
  );
}

/** Loads the cards and the record of the patient again whenever the menu comes to the front. */
function useFreshRecords() {
  const isInFront = useIsFocused();
  const load = useEffectEvent(() => {
    const state = store.getState();
    store.dispatch(creditCardListRequest());
    store.dispatch(getUserDetails(selectPatientId(state), selectClinicToken(state)));
  });
  useEffect(() => {
    if (isInFront) load();
  }, [isInFront]);
}

/*
 * Shows a card that asks whether the booking is for the named patient, and turns the answer into
 * one of two ways on. A yes hands control back through `onConfirm`, a no may lead to the choice of
 * another profile. The parent owns the visibility, so the card closes only when the parent acts on
 * `onChangeVisible`.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { MessageCard } from '@/components/modal/MessageCard';
import { Text } from '@/components/text/Text';
import { profileChoice, type RootRoutes } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { logCustomEvent } from '@/store/analytics';
import { selectSocialName } from '@/store/patientName';
import { selectProfiles } from '@/store/slices/user';

type Props = {
  visible: boolean;
  userName?: string;
  onChangeVisible: (visible: boolean) => void;
  onConfirm: () => void;
};

/** Asks whether the consultation is for the patient in use, because families share a login. */
export function PatientConfirmationModal({ visible, userName, onChangeVisible, onConfirm }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  // The social name goes first. `||` also skips an empty one, so the question then falls back to
  // `userName`.
  const name = useAppSelector(selectSocialName) || userName;
  // The list includes the patient in use, so it takes at least two profiles to have someone to
  // switch to.
  const hasOtherProfiles = useAppSelector((state) => selectProfiles(state).length > 1);
  const close = () => onChangeVisible(false);

  // Closes before it goes on, so the card is already told to hide when `onConfirm` starts its
  // work. The parent must therefore not drop its chosen service on closing.
  function confirm() {
    logCustomEvent('Pac_Home_ConfirmarPac');
    close();
    onConfirm();
  }

  // With a single profile there is nobody else to choose, so a no just closes the card, as
  // `onRequestClose` does.
  function decline() {
    close();
    if (hasOtherProfiles) navigation.navigate('Auth', profileChoice(false));
  }

  return (
    <MessageCard
      isVisible={visible}
      title={t('components:professionalTypeList.confirmationModal.confirmSchedule')}
      onRequestClose={close}
    >
      <View style={styles.content}>
        <Text style={styles.question}>
          {t('components:professionalTypeList.confirmationModal.scheduleIsToYou')}{' '}
          <Text face="bold" style={styles.name}>
            {name}
          </Text>
          ?
        </Text>
        <Button
          title={t('components:professionalTypeList.confirmationModal.yes')}
          onPress={confirm}
          fullWidth
          height={40}
        />
        <Link label={t('components:professionalTypeList.confirmationModal.not')} onPress={decline} />
      </View>
    </MessageCard>
  );
}

const useStyles = makeStyles((colors) => ({
  content: { paddingTop: 20, paddingHorizontal: 20, paddingBottom: 8 },
  question: { marginBottom: 24 },
  name: { color: colors.primary[300] },
}));

import { useIsPastSecondTap } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Modal, type ModalProps, ScrollView, useWindowDimensions, View } from 'react-native';
import { PatientWaiting } from '@/assets/drawings/waiting';
import { ThemePalette } from '@/core/brand';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { Text } from '../text/Text';

type Props = ModalProps & {
  /** Shortest and longest waiting time, in minutes. */
  minTime: number;
  maxTime: number;
  /** Accepted but not shown, so that callers can pass the platform's whole estimate. */
  timeEstimated?: number;
  /** Called by the "Yes" button, which is missing without it. The parent has to close the modal. */
  onPress?: () => void;
  onDismiss: () => void;
};

/** Shows the current waiting time and asks whether the patient wants to wait. */
export function WaitingTimeModal({
  visible,
  minTime,
  maxTime,
  timeEstimated: _,
  onPress,
  onDismiss,
  ...modal
}: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { height, fontScale } = useWindowDimensions();
  // With a large system font, a large drawing would leave no space for the question.
  const pictureHeight = Math.min(200, (height * 0.35) / fontScale);
  const isPastSecondTap = useIsPastSecondTap(visible);
  const title = t('components:waitingTimeModal.waitingTime');

  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={title}
      {...modal}
      visible={visible}
    >
      <View style={styles.screen} pointerEvents={isPastSecondTap ? 'auto' : 'none'}>
        <View style={styles.card}>
          <ScrollView style={styles.body} contentContainerStyle={styles.content} bounces={false}>
            <Text role="heading" face="bold" size="title">
              {title}
            </Text>
            <ThemedSvgImage svg={<PatientWaiting height={pictureHeight} />} containerStyle={styles.drawing} />
            <Text style={styles.text}>
              {t('components:waitingTimeModal.waitingTimeMoment')}
              <Text face="bold">
                {` ${minTime} ${t('components:waitingTimeModal.at')} ${maxTime} ${t('components:waitingTimeModal.minutes')}`}
              </Text>
              {t('components:waitingTimeModal.attendanceWithProfessional')}
            </Text>
          </ScrollView>
          <View style={styles.footer}>
            {onPress && <Button title={t('components:waitingTimeModal.yes')} onPress={onPress} fullWidth />}
            <Link label={t('components:waitingTimeModal.no')} onPress={onDismiss} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, justifyContent: 'center', padding: 16, backgroundColor: ThemePalette.modalOverlay },
  card: {
    flexGrow: 0,
    flexShrink: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  body: { flexGrow: 0 },
  content: { paddingTop: 14, paddingHorizontal: 16 },
  // Stays visible while the text scrolls.
  footer: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 14 },
  drawing: { alignSelf: 'center', marginTop: 40, marginBottom: 20 },
  text: { marginBottom: 18 },
}));

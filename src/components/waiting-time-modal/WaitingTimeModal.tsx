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
  /** From and to, in minutes. */
  minTime: number;
  maxTime: number;
  timeEstimated?: number;
  /** "Yes", which is absent without it. The caller closes the notice. */
  onPress?: () => void;
  onDismiss: () => void;
};

/** How long the patient has to wait now, and whether she wants to. */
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
  // Beside large letters a large drawing would leave no room for what is asked.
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
          <View style={styles.foot}>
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
  // In sight while the rest scrolls.
  foot: { paddingTop: 12, paddingHorizontal: 16, paddingBottom: 14 },
  drawing: { alignSelf: 'center', marginTop: 40, marginBottom: 20 },
  text: { marginBottom: 18 },
}));

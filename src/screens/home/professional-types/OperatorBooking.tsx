import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AskOperator } from '@/assets/drawings/home';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { Tooltip } from '@/components/tooltip/Tooltip';
import { finishedAppointments, type RootRoutes } from '@/core/navigation';
import { makeStyles, ThemedSvgImage, useColors } from '@/core/theme';

/** Where the operator of the health plan books the appointments, the app can only say so. */
export function OperatorNotice() {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <ThemedSvgImage svg={<AskOperator />} />
      <Text role="heading" aria-level={2} face="bold" size="title" style={styles.centred}>
        {t('components:professionalTypeList.contactSupportTitle')}
      </Text>
      <Text style={[styles.centred, styles.quiet]}>
        {t('components:professionalTypeList.contactSupportDescription')}
      </Text>
    </View>
  );
}

/** Who has spoken with somebody before may book with that professional again. */
export function OperatorChoice({ onNewProfessional }: { onNewProfessional: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();

  return (
    <View style={styles.choice}>
      <View style={styles.question}>
        <Text role="heading" aria-level={2} face="bold" size="title" style={styles.shrinking}>
          {t('components:professionalTypeList.whitWho')}
        </Text>
        <Tooltip
          label={t('components:professionalTypeList.knowMore')}
          text={t('components:professionalTypeList.tooltip')}
          width={300}
        >
          <Icon name="info" color={colors.primary[300]} />
        </Tooltip>
      </View>
      <ChoiceButton
        icon="search"
        title={t('components:professionalTypeList.whantNewSchedule')}
        onPress={onNewProfessional}
      />
      <ChoiceButton
        icon="userCheck"
        title={t('components:professionalTypeList.whantSchedule')}
        onPress={() => navigation.navigate('Home', finishedAppointments())}
      />
    </View>
  );
}

type ChoiceButtonProps = { icon: IconName; title: string; onPress: () => void };

function ChoiceButton({ icon, title, onPress }: ChoiceButtonProps) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Touchable style={styles.button} pressedStyle={styles.pressed} onPress={onPress}>
      <View style={styles.sign}>
        <Icon name={icon} color={colors.primary[300]} />
      </View>
      <Text face="semiBold" style={styles.buttonTitle}>
        {title}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 8 },
  centred: { textAlign: 'center' },
  quiet: { color: colors.neutral[300] },
  choice: { gap: 16 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 12,
  },
  pressed: { backgroundColor: colors.primary[100] },
  sign: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: colors.primary[100],
  },
  buttonTitle: { flex: 1 },
}));

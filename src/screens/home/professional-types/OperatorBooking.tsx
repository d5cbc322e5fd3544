/*
 * Shows what the home screen offers when the health plan's operator books the appointments.
 * `ProfessionalTypeList` picks one of the two components by the layout of the clinic: a plain
 * notice without any action, or a choice with two rows. Neither keeps state of its own, so a
 * choice takes effect through the caller's callback or through navigation.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AskOperator } from '@/assets/drawings/home';
import { Icon } from '@/assets/kit/Icon';
import { Notice } from '@/components/page/Notice';
import { Row } from '@/components/page/Row';
import { Text } from '@/components/text/Text';
import { Tooltip } from '@/components/tooltip/Tooltip';
import { finishedAppointments, type RootRoutes } from '@/core/navigation';
import { useColors } from '@/core/theme';

/** Says that the operator of the health plan books the appointments, not the app. */
export function OperatorNotice() {
  const { t } = useTranslation();
  return (
    <Notice
      drawing={<AskOperator />}
      title={t('components:professionalTypeList.contactSupportTitle')}
      text={t('components:professionalTypeList.contactSupportDescription')}
    />
  );
}

/** Lets a regular patient choose between a new professional and one they already know. */
export function OperatorChoice({ onNewProfessional }: { onNewProfessional: () => void }) {
  // The first row only reports the wish for a new professional. The caller stores it, computes the
  // layout again and decides what replaces this choice. The second row leaves the home content for
  // the finished appointments, where the professionals the patient already knows can be found.
  const { t } = useTranslation();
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
      <Row
        picture={<Icon name="search" color={colors.primary[300]} />}
        title={t('components:professionalTypeList.whantNewSchedule')}
        onPress={onNewProfessional}
      />
      <Row
        picture={<Icon name="userCheck" color={colors.primary[300]} />}
        title={t('components:professionalTypeList.whantSchedule')}
        onPress={() => navigation.navigate('Home', finishedAppointments())}
      />
    </View>
  );
}

/**
 * React Native doesn't shrink flex items by default. Without `shrinking`, a long heading would
 * push the info icon out of the row instead of wrapping.
 */
const styles = StyleSheet.create({
  choice: { gap: 12 },
  question: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
});

import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon, type IconName } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import type { Illness } from './answers';

const texts = 'home:apsSurvey.apsSurveySteps.filterSelector';

type Props = { illnesses: Illness[]; onAnswer: (illness: Illness, followUp: boolean) => void };

/** Asks for each illness whether the patient is being treated for it. */
export function FollowUps({ illnesses, onAnswer }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { success, danger } = useColors();
  const isOne = illnesses.length === 1;
  return (
    <View style={{ gap: 16 }}>
      <Text role="heading" aria-level={2} face="semiBold">
        {isOne ? `${t(`${texts}.youMade`)} ${t(`${texts}.disease`)}?` : t('controls:followUpOfSeveral')}
      </Text>
      {illnesses.map((illness) => (
        <View key={illness.value} style={styles.line}>
          <Text style={styles.name}>{illness.label}</Text>
          <View role="radiogroup" aria-label={illness.label} style={styles.answers}>
            <FollowUp
              title={t(`${texts}.yes`)}
              icon="checkCircle"
              color={success[300]}
              isChosen={illness.followUp === true}
              onPress={() => onAnswer(illness, true)}
            />
            <FollowUp
              title={t(`${texts}.not`)}
              icon="closeCircle"
              color={danger[300]}
              isChosen={illness.followUp === false}
              onPress={() => onAnswer(illness, false)}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

type FollowUpProps = {
  title: string;
  icon: IconName;
  /** Colour of the button while it is chosen. */
  color: string;
  isChosen: boolean;
  onPress: () => void;
};

function FollowUp({ title, icon, color, isChosen, onPress }: FollowUpProps) {
  const styles = useStyles();
  const { neutral } = useColors();
  const shownColor = isChosen ? color : neutral[300];
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.answer, { borderColor: isChosen ? color : neutral[200] }]}
    >
      <Icon name={icon} size={20} color={shownColor} />
      <Text size="small" style={{ color: shownColor }}>
        {title}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles(() => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  name: { flex: 1, minWidth: 80 },
  answers: { flexDirection: 'row', gap: 8 },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
  },
}));

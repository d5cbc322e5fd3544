import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Page } from '@/components/page/Page';
import { ProgressStatus } from '@/components/progress-status/ProgressStatus';
import { Text } from '@/components/text/Text';
import { Tooltip } from '@/components/tooltip/Tooltip';
import type { HealthPlanCard } from '@/core/api/types';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { makeStyles, useColors } from '@/core/theme';
import { useCardChoice } from './useCardChoice';

/** This screen is the first of six steps. */
const progressPercent = 100 / 6;

/** Asks which health-plan card the patient wants to use for the consultation. */
export default function SelectCNU() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const { title, cards, choose } = useCardChoice();

  return (
    <Page
      background="light"
      title={title}
      progress={<ProgressStatus percentage step={progressPercent} progress={`${progressPercent}%`} chevron />}
    >
      <View style={styles.question}>
        <Text role="heading" aria-level={1} face="bold" size="heading" style={styles.shrinking}>
          {t('home:immediateAttendance.selectCnu.whatWallet')}
        </Text>
        <Tooltip
          label={t('components:professionalTypeList.knowMore')}
          text={t('home:immediateAttendance.selectCnu.moreWallet')}
          width={280}
        >
          <Icon name="info" size={19} color={colors.primary[300]} />
        </Tooltip>
      </View>
      <View style={styles.cards}>
        {cards.map((card) => (
          <CardButton key={card.id ?? card.numeroCartao} card={card} onPress={() => choose(card)} />
        ))}
      </View>
    </Page>
  );
}

function CardButton({ card, onPress }: { card: HealthPlanCard; onPress: () => void }) {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Touchable onPress={onPress} style={styles.card} pressedStyle={styles.pressed}>
      <View style={styles.shrinking}>
        <Text face="semiBold" size="subtitle">
          {capitalizeWords(card.paciente?.name ?? '')}
        </Text>
        <Text quiet>{card.numeroCartao}</Text>
      </View>
      <View style={styles.arrow}>
        <Icon name="chevron" size={20} color={colors.primary[300]} />
      </View>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  question: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flex: 1 },
  cards: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.primary[200],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  pressed: { backgroundColor: colors.primary[100] },
  arrow: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: colors.primary[100],
  },
}));

import { Touchable } from 'kairu-app-components/shared';
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { BusySign } from '@/components/loader/BusySign';
import { Text } from '@/components/text/Text';
import type { LabExam } from '@/core/api/types';
import { makeStyles, useColors } from '@/core/theme';
import { examTime } from './filterExams';

type Props = { exam: LabExam; isSaving: boolean; onPress: (exam: LabExam) => void };

export const ExamCard = memo(({ exam, isSaving, onPress }: Props) => {
  const styles = useStyles();
  const colors = useColors();
  return (
    <Touchable onPress={() => onPress(exam)} style={styles.card}>
      <View style={styles.texts}>
        <Text size="caption" numberOfLines={1} style={styles.lab}>
          {exam.laboratorioExame}
        </Text>
        <Text face="bold" numberOfLines={1}>
          {exam.descricaoExame}
        </Text>
        <Text quiet size="small">
          {examTime(exam)}
        </Text>
      </View>
      {isSaving ? <BusySign size="sm" /> : <Icon name="more" color={colors.neutral[300]} />}
    </Touchable>
  );
});

const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 113,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  lab: {
    maxWidth: '100%',
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    color: colors.common.white,
    backgroundColor: colors.primary[300],
  },
}));

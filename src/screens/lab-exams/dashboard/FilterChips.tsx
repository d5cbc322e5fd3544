import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import type { ExamFilters } from './filterExams';

type Filter = 'from' | 'to' | 'labs';

type Props = { filters: ExamFilters; onOpen: (filter: Filter) => void; onClear: (filter: Filter) => void };

const header = 'home:labExams.labExamsDashboard.header';
const chips = [
  ['from', `${header}.inicialDate`],
  ['to', `${header}.finalDate`],
  ['labs', `${header}.lab`],
] as const;

/** The filters of the list. The patient can set and clear each of them. */
export function FilterChips({ filters, onOpen, onClear }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      {chips.map(([filter, label]) => {
        const isSet = Boolean(filters[filter]?.length);
        return (
          <View key={filter} style={[styles.chip, isSet && styles.filled]}>
            <Touchable onPress={() => onOpen(filter)} style={styles.opener}>
              <Text size="small" style={isSet && styles.filledText}>
                {t(label)}
              </Text>
              {!isSet && <Icon name="chevronDown" size={16} color={colors.neutral[300]} />}
            </Touchable>
            {isSet && (
              <Touchable
                aria-label={`${t('controls:clear')}: ${t(label)}`}
                onPress={() => onClear(filter)}
                style={styles.clear}
              >
                <Icon name="closeCircle" size={18} color={colors.primary[300]} />
              </Touchable>
            )}
          </View>
        );
      })}
    </ScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
    backgroundColor: colors.common.white,
  },
  chips: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  chip: { flexDirection: 'row', borderWidth: 1, borderColor: colors.neutral[100], borderRadius: 22 },
  filled: { borderColor: colors.primary[300] },
  filledText: { color: colors.primary[300] },
  opener: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 42, paddingHorizontal: 16 },
  clear: { alignItems: 'center', justifyContent: 'center', width: 42, marginLeft: -12 },
}));

import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Card } from '@/components/page/Card';
import { Loaded } from '@/components/page/Loaded';
import { Text } from '@/components/text/Text';
import { localHour, periodName } from '@/core/format/timeOfDay';
import { makeStyles } from '@/core/theme';
import { periodsOf } from './dayPeriods';
import type { Slot, useFreeTimes } from './useFreeTimes';

type Props = Pick<ReturnType<typeof useFreeTimes>, 'times' | 'slot' | 'chooseSlot'>;

/** The free times of the chosen day. The patient selects one of them. */
export function DayPeriodHours({ times, slot, chooseSlot }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Card title={t('home:newScheduledAttendance.schedule.dayPeriodHours.schedules')}>
      <Loaded from={times} isPart>
        {(periods) =>
          periodsOf(periods).map(({ label, times: hours }) => (
            <View key={label} role="radiogroup" aria-label={periodName(label)} style={styles.period}>
              <Text quiet size="small">
                {periodName(label)}
              </Text>
              <View style={styles.hours}>
                {hours.map((hour) => (
                  <Hour
                    key={hour}
                    hour={hour}
                    isChosen={slot?.hour === hour && slot.period === label}
                    onPress={() => chooseSlot({ hour, period: label })}
                  />
                ))}
              </View>
            </View>
          ))
        }
      </Loaded>
    </Card>
  );
}

type HourProps = { hour: Slot['hour']; isChosen: boolean; onPress: () => void };

function Hour({ hour, isChosen, onPress }: HourProps) {
  const styles = useStyles();
  return (
    <Touchable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.hour, isChosen && styles.chosen]}
    >
      <Text face="semiBold" style={[styles.text, isChosen && styles.chosenText]}>
        {localHour(hour)}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  period: { gap: 8, marginTop: 8 },
  hours: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  hour: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 70,
    paddingHorizontal: 8,
    minHeight: 44,
    borderWidth: 2,
    borderColor: colors.primary[300],
    borderRadius: 8,
  },
  chosen: { backgroundColor: colors.primary[300] },
  text: { color: colors.primary[300] },
  chosenText: { color: colors.common.white },
}));

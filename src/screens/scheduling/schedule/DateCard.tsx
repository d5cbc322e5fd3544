import { format } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';
import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Card } from '@/components/page/Card';
import { Loaded } from '@/components/page/Loaded';
import { Reveal } from '@/components/page/Reveal';
import { Picker } from '@/components/selection/Picker';
import { Text } from '@/components/text/Text';
import { makeStyles, useColors } from '@/core/theme';
import { daysAround } from './daysAround';
import type { useFreeTimes } from './useFreeTimes';

type Props = Pick<
  ReturnType<typeof useFreeTimes>,
  'months' | 'month' | 'chooseMonth' | 'days' | 'day' | 'isDayFull' | 'chooseDay'
> & {
  /**
   * Called when the patient taps a day. The arrows don't call it, because the patient may press them several times
   * before the wanted day appears.
   */
  onDayTapped: () => void;
};

const texts = 'home:newScheduledAttendance.schedule.dateCard';

/** The choice of a month and of a day. Shows three free days at a time. */
export function DateCard({
  months: [first, ...others],
  month,
  chooseMonth,
  days,
  day,
  isDayFull,
  chooseDay,
  onDayTapped,
}: Props) {
  const { t } = useTranslation();
  const emptyText = (text: 'noTimesInMonth' | 'noFreeTimes') => (
    <Text quiet style={{ paddingVertical: 16 }}>
      {t(`controls:${text}`)}
    </Text>
  );
  return (
    <Card title={t(`${texts}.date`)}>
      <Picker
        label={t(`${texts}.month`)}
        initialValue={first}
        options={others}
        value={month.value}
        onValueSelected={chooseMonth}
        style={{ marginTop: 12 }}
      />
      <Loaded from={days}>
        {(list) =>
          list.length === 0 ? (
            emptyText('noTimesInMonth')
          ) : (
            <>
              <DayStrip
                // Each day once: the platform may repeat a day on which several professionals are free.
                days={[...new Set(list)].sort()}
                day={day}
                onChoose={chooseDay}
                onTapped={onDayTapped}
              />
              <Reveal of={isDayFull}>{isDayFull && emptyText('noFreeTimes')}</Reveal>
            </>
          )
        }
      </Loaded>
    </Card>
  );
}

type StripProps = { days: string[]; day: string; onChoose: (day: string) => void; onTapped: () => void };

function DayStrip({ days, day, onChoose, onTapped }: StripProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const index = days.indexOf(day);
  const before = days[index - 1];
  const after = days[index + 1];
  return (
    <View style={styles.strip}>
      <Arrow label={t('controls:previousDay')} isLeft onPress={before ? () => onChoose(before) : undefined} />
      <View role="radiogroup" aria-label={t(`${texts}.date`)} style={styles.days}>
        {daysAround(days, day).map((other) => {
          const date = parseISO(other);
          const isChosen = other === day;
          return (
            <Touchable
              key={other}
              role="radio"
              aria-checked={isChosen}
              aria-label={format(date, 'EEEE, d MMMM')}
              onPress={() => {
                onChoose(other);
                onTapped();
              }}
              style={[styles.day, isChosen && styles.chosen]}
            >
              <Text size="caption" face="semiBold" style={[styles.text, isChosen && styles.chosenText]}>
                {format(date, 'EEEE').slice(0, 3).toUpperCase()}
              </Text>
              <Text size="title" face="bold" style={[styles.text, isChosen && styles.chosenText]}>
                {format(date, 'd')}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Arrow label={t('controls:nextDay')} onPress={after ? () => onChoose(after) : undefined} />
    </View>
  );
}

type ArrowProps = { label: string; isLeft?: boolean; onPress?: () => void };

function Arrow({ label, isLeft, onPress }: ArrowProps) {
  const colors = useColors();
  return (
    <Touchable
      aria-label={label}
      disabled={!onPress}
      onPress={onPress}
      reach={8}
      style={{ transform: [{ rotate: isLeft ? '180deg' : '0deg' }], opacity: onPress ? 1 : 0.3 }}
    >
      <Icon name="chevron" size={30} color={colors.primary[300]} />
    </Touchable>
  );
}

const useStyles = makeStyles((colors) => ({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  days: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  day: {
    flex: 1,
    alignItems: 'center',
    maxWidth: 96,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  chosen: { borderColor: colors.primary[300], backgroundColor: colors.primary[300] },
  text: { color: colors.primary[300] },
  chosenText: { color: colors.common.white },
}));

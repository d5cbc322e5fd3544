import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { useBrasiliaTime } from '@/components/version-footer/useBrasiliaTime';
import { makeStyles } from '@/core/theme';

/** Says that all times are in Brasília time, wherever the patient is. */
export function TimezoneCard() {
  const { t } = useTranslation();
  const styles = useStyles();
  const clock = useBrasiliaTime();
  // Non-breaking spaces keep the time zone on one line. Otherwise small phones would show "-3" alone on the next line.
  const zone: string = t('components:versionFooter.brazilTime');
  return (
    <View style={styles.card}>
      <Icon name="clock" />
      <View style={styles.texts}>
        <Text size="small" face="semiBold">
          {t('home:newScheduledAttendance.schedule.timezoneCard.scheduleTimezone')}
        </Text>
        <Text quiet size="caption" style={styles.clock}>
          {clock && `${clock}, ${zone.replaceAll(' ', '\u00a0')}`}
        </Text>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.primary[100],
  },
  texts: { flex: 1 },
  // Reserves space for the clock, which is empty before its first tick.
  clock: { minHeight: 16 },
}));

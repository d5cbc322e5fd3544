import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Card } from '@/components/page/Card';
import { IconLine } from '@/components/page/IconLine';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';

type Props = {
  doctorImage?: string;
  doctorName?: string;
  doctorArea?: string;
  date: string;
  /**
   * Undefined for an immediate consultation. Only a booked appointment has a time, and can be
   * rescheduled or cancelled.
   */
  time?: string;
};

const texts = 'home:triage.payment.detailsBox';

/** Describes the consultation that the patient pays for. */
export function DetailsBox({ doctorImage, doctorName, doctorArea, date, time }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const hours = useAppSelector((state) => selectClinicData(state)?.minimoHorasCancelamento) ?? 0;
  return (
    <Card title={t(`${texts}.appointmentDetails`)}>
      <View style={styles.professional}>
        <Photo source={doctorImage} side={44} />
        <View style={styles.texts}>
          <Text quiet size="small">
            {doctorName || t(`${texts}.appointmentWith`)}
          </Text>
          <Text face="bold">{doctorArea || t(`${texts}.healthWorker`)}</Text>
        </View>
      </View>
      <IconLine icon="calendar" text={date} />
      {time && <IconLine icon="clock" text={time} />}
      {time && hours > 0 && (
        <Text quiet size="small">
          {`${t(`${texts}.canReschedule`)} ${hours}${t(`${texts}.advance`)}`}
        </Text>
      )}
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  professional: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
  },
  texts: { flex: 1 },
}));

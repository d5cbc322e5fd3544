import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Card } from '@/components/page/Card';
import { IconLine } from '@/components/page/IconLine';
import { Pictured } from '@/components/page/Pictured';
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
        <Pictured picture={<Photo source={doctorImage} side={44} />}>
          <Text quiet size="small">
            {doctorName || t(`${texts}.appointmentWith`)}
          </Text>
          <Text face="bold">{doctorArea || t(`${texts}.healthWorker`)}</Text>
        </Pictured>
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
    paddingBottom: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
  },
}));

import { useTranslation } from 'react-i18next';
import { IconLine } from '@/components/page/IconLine';
import { Pictured } from '@/components/page/Pictured';
import { Photo } from '@/components/photo/Photo';
import { Text } from '@/components/text/Text';
import { dayOf } from '@/core/format/appointmentTime';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { timeOfDay } from '@/core/format/timeOfDay';
import { useAppSelector } from '@/store';
import { selectScheduled } from '@/store/slices/scheduled';

const texts = 'home:newScheduledAttendance.confirmation';

/** The professional of the appointment that the patient is booking. */
export function BookedProfessional() {
  const { t } = useTranslation();
  const { nome, urlFoto, especialidade } = useAppSelector((state) => selectScheduled(state).professionalData);
  const type = useAppSelector((state) => selectScheduled(state).attendanceData.professionalTypeLabel);
  return (
    <Pictured picture={<Photo source={urlFoto} />}>
      {nome ? (
        <>
          <Text face="bold">{capitalizeWords(nome)}</Text>
          <Text quiet size="small">
            {especialidade || type}
          </Text>
        </>
      ) : (
        <>
          <Text quiet size="small">
            {t(`${texts}.attendanceWith`)}
          </Text>
          <Text face="bold">{type}</Text>
        </>
      )}
    </Pictured>
  );
}

/** Date and time of the appointment, in Brasília time. */
export function BookedTime() {
  const { date, schedule = '', period } = useAppSelector((state) => selectScheduled(state).scheduleData);
  return (
    <>
      <IconLine icon="calendar" text={dayOf(`${date} ${schedule}`)} />
      <IconLine icon="clock" text={timeOfDay(schedule, period)} />
    </>
  );
}

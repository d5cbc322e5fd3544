import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AttachmentList } from '@/components/files/consultation/AttachmentList';
import { ButtonAttachment } from '@/components/files/consultation/ButtonAttachment';
import { Link } from '@/components/link/Link';
import { useInTurn } from '@/components/page/useInTurn';
import { GetSpecialistAssets } from '@/components/professional-types/specialistAssets';
import { Text } from '@/components/text/Text';
import type { QueueEntry } from '@/core/api/types';
import { openSupport, useScreen } from '@/core/navigation';
import { initZendesk } from '@/flows/support/initZendesk';
import { platformTime } from '@/platform/realtime/platformTime';
import { CallNotices } from '../room/CallNotices';
import { KeepScreenAwake } from '../room/KeepScreenAwake';
import { PartnerAnimation } from '../room/PartnerAnimation';
import { RoomPage } from '../room/RoomPage';
import { isProfessionalLate } from '../room/roomNotice';
import { TextSheet } from '../room/TextSheet';
import { useRoom } from '../room/useRoom';
import { useAppointmentFiles } from '../room/useRoomFiles';
import { isAboutTime } from './awakeWindow';
import { ProfessionalInfo } from './ProfessionalInfo';
import { ScheduledStatus } from './ScheduledStatus';

const texts = 'home:scheduledAttendance.waitingRoomScheduled';

/** With `isAboveRoom`, the way back from the support chat leads to this waiting room. */
const openSupportChat = () => initZendesk((hints) => openSupport({ ...hints, isAboveRoom: true }));

/** The waiting room for an appointment. */
export default function WaitingRoomScheduled() {
  const { t } = useTranslation();
  const { params } = useScreen<'WaitingRoomScheduled'>();
  const { idAttendance = '' } = params;
  const room = useRoom(idAttendance);
  const { queue, status, urgentNotice, page } = room;
  const delay = useDelay(status, queue);
  const shown = useInTurn(urgentNotice ?? (delay.isUnread && !page.isCancelled ? 'soon' : undefined));
  const { consultation, hasFiles } = useAppointmentFiles(idAttendance, queue);
  const isAboutTime = useIsAboutTime(queue.dataHoraAgendada);

  return (
    <>
      <RoomPage
        {...page}
        queue={queue}
        idAttendance={idAttendance}
        footer={<Link label={t(`${texts}.speakWithSupport`)} onPress={openSupportChat} />}
      >
        <ProfessionalInfo
          name={params.professionalName ?? queue.nomeProfissional}
          professionalType={params.professionalTypeLabel ?? queue.tipoProfissional}
          profileImg={{ uri: params.imgProfile ?? queue.fotoProfissional }}
        />
        <View style={[styles.middle, !hasFiles && styles.alone]}>
          {!hasFiles && GetSpecialistAssets(queue.idTipoProfissional, queue.sexoProfissional)}
          <ScheduledStatus
            kind={queue.acessouHistoricoPaciente ? 'reading' : delay.isLate ? 'late' : 'soon'}
          />
          {!hasFiles && (
            <Text quiet style={styles.hint}>
              {t('components:attendanceQueue.notificationMessages.youCan')}
            </Text>
          )}
        </View>
        <AttachmentList consultation={consultation} />
        <PartnerAnimation />
        <ButtonAttachment
          consultation={consultation}
          title={t(`${texts}.${hasFiles ? 'attachMoreFiles' : 'attachFiles'}`)}
        />
      </RoomPage>
      {isAboutTime && <KeepScreenAwake />}

      <CallNotices shown={shown} room={room} isScheduled />
      <TextSheet
        isVisible={shown === 'soon'}
        title={t(`${texts}.wait`)}
        text={t(`${texts}.willStart`)}
        action={t(`${texts}.okUnderstand`)}
        onClose={delay.close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  hint: { textAlign: 'center' },
  middle: { alignItems: 'center', justifyContent: 'center', gap: 24 },
  alone: { flexGrow: 1 },
});

/**
 * `isLate`: the professional was late at least once since the screen opened. `isUnread`: the patient has not closed the
 * message about it.
 */
function useDelay(status: string | undefined, queue: QueueEntry) {
  const [isLate, setIsLate] = useState(false);
  const [isRead, setIsRead] = useState(false);
  if (!isLate && isProfessionalLate(status, queue)) setIsLate(true);
  return { isLate, isUnread: isLate && !isRead, close: () => setIsRead(true) };
}

/** Checks the time every second, but only re-renders when the result changes. */
function useIsAboutTime(slot: string | undefined): boolean {
  const [isNow, setIsNow] = useState(() => isAboutTime(slot, platformTime()));
  useEffect(() => {
    const update = () => setIsNow(isAboutTime(slot, platformTime()));
    update();
    const ticks = setInterval(update, 1000);
    return () => clearInterval(ticks);
  }, [slot]);
  return isNow;
}

import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { WaitingTime } from '@/assets/drawings/waiting';
import { Icon } from '@/assets/kit/Icon';
import { AttachmentList } from '@/components/files/consultation/AttachmentList';
import { ButtonAttachment } from '@/components/files/consultation/ButtonAttachment';
import { BusySign } from '@/components/loader/BusySign';
import { Row } from '@/components/page/Row';
import { useInTurn } from '@/components/page/useInTurn';
import { Text } from '@/components/text/Text';
import type { Consultation } from '@/core/api/types';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { useScreen } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectTriage } from '@/store/slices/triage';
import { Caller } from '../room/Caller';
import { CallNotices } from '../room/CallNotices';
import { KeepScreenAwake } from '../room/KeepScreenAwake';
import { PartnerAnimation } from '../room/PartnerAnimation';
import { RoomPage } from '../room/RoomPage';
import { TextSheet } from '../room/TextSheet';
import { useRoom } from '../room/useRoom';
import { useQueueFiles } from '../room/useRoomFiles';
import { AttendanceQueue } from './AttendanceQueue';
import { ProfessionalCard } from './ProfessionalCard';
import { useImmediateNotice } from './useImmediateNotice';
import { useIsNearTurn } from './useIsNearTurn';
import { useNoShowWatch } from './useNoShowWatch';
import { useQueueReports } from './useQueueReports';

const texts = 'home:immediateAttendance.waitingRoom';

/** The waiting room for an immediate consultation. */
export default function WaitingRoom() {
  const { t } = useTranslation();
  const room = useRoom();
  const { queue, status, urgentNotice, page } = room;
  const { notice, close } = useImmediateNotice(status, queue);
  const shown = useInTurn(page.isCancelled ? undefined : (urgentNotice ?? notice));
  const isNearTurn = useIsNearTurn(queue.tempoEstimado);
  useQueueReports(queue, status);
  const { consultation, hasFiles } = useQueueFiles(queue);
  useNoShowWatch();

  const { tempoMinimoEspera, tempoMaximoEspera } = queue;
  const wait = `${tempoMinimoEspera} ${t('components:waitingTimeModal.at')} ${tempoMaximoEspera} ${t('components:waitingTimeModal.minutes')}`;

  return (
    <>
      <RoomPage {...page} queue={queue}>
        <AttendanceQueue queue={queue} status={status} />
        <ProfessionalCard queue={queue} />
        {!hasFiles && <PartnerAnimation />}
        {consultation && <AttachmentList consultation={consultation} />}
        <WhileWaiting consultation={consultation} />
      </RoomPage>
      {isNearTurn && <KeepScreenAwake />}

      <CallNotices shown={shown} room={room} isScheduled={false} />
      <TextSheet
        isVisible={shown === 'accepted'}
        text={`${capitalizeWords(queue.nomeProfissional ?? '')} ${t(`${texts}.receivedYouData`)}`}
        action={t(`${texts}.ok`)}
        onClose={close}
      >
        <Caller
          photo={queue.fotoProfissional}
          type={queue.idTipoProfissional}
          sex={queue.sexoProfissional}
          name={queue.nomeProfissional}
          text={t(`${texts}.receivedYouData`)}
        />
      </TextSheet>
      <TextSheet
        isVisible={shown === 'late'}
        text={t('components:attendanceQueue.notificationMessages.lateDoctor')}
        action={t(`${texts}.okUnderstand`)}
        onClose={close}
      />
      <TextSheet
        isVisible={shown === 'longWait'}
        title={t('components:waitingTimeModal.waitingTime')}
        drawing={<WaitingTime />}
        text={`${t('components:waitingTimeModal.waitingTimeMoment')} ${wait}.`}
        action={t(`${texts}.okUnderstand`)}
        onClose={close}
      />
    </>
  );
}

/** Offers the survey and the upload of files during the wait. Both lead back to this screen. */
function WhileWaiting({ consultation }: { consultation?: Consultation }) {
  const { t } = useTranslation();
  const { navigation } = useScreen<'WaitingRoom'>();
  const hasSurvey = useAppSelector((state) => selectTriage(state).showNps && !selectTriage(state).sentNps);
  if (!hasSurvey && !consultation) return null;
  return (
    <View style={{ gap: 12 }}>
      <Text face="bold" size="subtitle">
        {t(`${texts}.whileWait`)}
      </Text>
      {hasSurvey && (
        <Row
          picture={<Icon name="star" />}
          title={t(`${texts}.answerQuestion`)}
          onPress={() =>
            navigation.navigate('Home', { screen: 'SatisfactionSurvey', params: { fromWaitingRoom: true } })
          }
        />
      )}
      {consultation && (
        <ButtonAttachment consultation={consultation}>
          {({ chooseFile, isReading }) => (
            <Row
              picture={<Icon name="paperclip" />}
              title={t(`${texts}.shareMoreFiles`)}
              onPress={chooseFile}
              disabled={isReading}
              end={isReading ? <BusySign size="sm" /> : undefined}
            />
          )}
        </ButtonAttachment>
      )}
    </View>
  );
}

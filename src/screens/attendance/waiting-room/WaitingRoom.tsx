import { useTranslation } from 'react-i18next';
import { WaitingTime } from '@/assets/drawings/waiting';
import { Row } from '@/components/page/Row';
import { useInTurn } from '@/components/page/useInTurn';
import { Text } from '@/components/text/Text';
import { TokenModal } from '@/components/token-modal/TokenModal';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { useScreen } from '@/core/navigation';
import { useAppSelector } from '@/store';
import { selectTriage } from '@/store/slices/triage';
import { RefusedNotice } from '../end/RefusedNotice';
import { AttendanceQueue } from './AttendanceQueue';
import { AwakeScreen } from './AwakeScreen';
import { Caller } from './Caller';
import { PartnerAnimation } from './PartnerAnimation';
import { ProfessionalCard } from './ProfessionalCard';
import { ReadySheet } from './ReadySheet';
import { RoomPage } from './RoomPage';
import { TextSheet } from './TextSheet';
import { useImmediateNotice } from './useImmediateNotice';
import { useIsNearTurn } from './useIsNearTurn';
import { useNoShowWatch } from './useNoShowWatch';
import { useQueueReports } from './useQueueReports';
import { useRoom } from './useRoom';

const texts = 'home:immediateAttendance.waitingRoom';

/** Where a patient waits for the next free professional. */
export default function WaitingRoom() {
  const { t } = useTranslation();
  const { queue, status, call, urgent, rate, page, admission } = useRoom();
  const { notice, close } = useImmediateNotice(status, queue);
  const shown = useInTurn(page.isCancelled ? undefined : (urgent ?? notice));
  const isNearTurn = useIsNearTurn(queue.tempoEstimado);
  useQueueReports(queue, status);
  useNoShowWatch();

  const { tempoMinimoEspera, tempoMaximoEspera } = queue;
  const wait = `${tempoMinimoEspera} ${t('components:waitingTimeModal.at')} ${tempoMaximoEspera} ${t('components:waitingTimeModal.minutes')}`;

  return (
    <>
      <RoomPage {...page} queue={queue}>
        <AttendanceQueue queue={queue} status={status} />
        <ProfessionalCard queue={queue} />
        <PartnerAnimation />
        <SurveyLink />
      </RoomPage>
      {isNearTurn && <AwakeScreen />}

      <RefusedNotice
        isVisible={shown === 'refused'}
        queue={queue}
        status={status}
        isScheduled={false}
        onRate={rate}
      />
      <ReadySheet
        isVisible={shown === 'ready'}
        call={call}
        status={status}
        step={admission.step}
        onAccept={admission.accept}
      />
      <TokenModal
        showModal={shown === 'token'}
        startCall={admission.enter}
        onClose={admission.askAgain}
        {...call}
      />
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

/** The clinic's survey, which leads back here. */
function SurveyLink() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'WaitingRoom'>();
  const isOffered = useAppSelector((state) => selectTriage(state).showNps && !selectTriage(state).sentNps);
  if (!isOffered) return null;
  return (
    <>
      <Text face="bold" size="subtitle">
        {t(`${texts}.whileWait`)}
      </Text>
      <Row
        title={t(`${texts}.answerQuestion`)}
        onPress={() =>
          navigation.navigate('Home', { screen: 'SatisfactionSurvey', params: { fromWaitingRoom: true } })
        }
      />
    </>
  );
}

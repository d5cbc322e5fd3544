import { useNavigation } from '@react-navigation/native';
import { useIsPastSecondTap } from 'kairu-app-components/shared';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ButtonCancelAppointment } from '@/components/cancellation/ButtonCancelAppointment';
import { Header } from '@/components/header/Header';
import { Link } from '@/components/link/Link';
import { GetSpecialistAssets } from '@/components/professional-types/specialistAssets';
import { Text } from '@/components/text/Text';
import { TokenModal } from '@/components/token-modal/TokenModal';
import type { ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { preventGoBack, resetToHome, resetToSupport } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { callOf } from '@/flows/admission/callOf';
import { goToCall } from '@/flows/admission/goToCall';
import { useAdmission } from '@/flows/admission/useAdmission';
import { isOver } from '@/flows/queue/queueEntry';
import type { TextKey } from '@/locales/types';
import { useAppSelector } from '@/store';
import { selectIsCancelling } from '@/store/slices/rescheduleModal';

const texts = 'home:immediateAttendance.waitingRoom';
const backToCall = { message: `${texts}.needContactYou`, action: `${texts}.goBack` } as const;

/** How each state goes on from the professional's name, and the way into the call once there is one. */
const states: Record<string, { message: TextKey; action?: TextKey }> = {
  [AttendanceStatus.ATENDI_INI]: { message: `${texts}.receivedYouData` },
  [AttendanceStatus.CHAMADA_INI]: { message: `${texts}.isWaiting`, action: `${texts}.startQuery` },
  [AttendanceStatus.CHAMADA_REINI]: backToCall,
  [AttendanceStatus.CHAMADA_ATIVA]: backToCall,
};

type Props = { entry?: ScheduledQueueEntry; isSchedule: boolean };

/** Stands where the waiting rooms are still to come: the state of the attendance, and the way into its call. */
export function Room({ entry, isSchedule }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  useEffect(() => preventGoBack(navigation), [navigation]);

  const isCancelling = useAppSelector(selectIsCancelling);
  const hasLeft = !isCancelling && (!entry || isOver(entry));
  useEffect(() => {
    if (hasLeft) resetToHome();
  }, [hasLeft]);

  const { chamada, filaAtendimento } = entry ?? {};
  // A call goes before a place in the queue, which may be late to follow.
  const status = chamada?.statusFila ?? filaAtendimento?.status;
  const { message, action } = states[status ?? ''] ?? {};
  const professional = filaAtendimento?.nomeProfissional ?? chamada?.nomeProfissional;
  const { step, accept, askAgain } = useAdmission(chamada?.idAtendimento, () => {
    if (entry)
      goToCall(callOf(entry, isSchedule), { ringing: isSchedule ? undefined : { ringCount: 0, status } });
  });

  const isPastSecondTap = useIsPastSecondTap();
  return (
    <View style={styles.page}>
      <Header label={t('home:immediateAttendance.waitingRoom.waitingRoom')} />
      <ScrollView contentContainerStyle={styles.content}>
        {GetSpecialistAssets(filaAtendimento?.idTipoProfissional)}
        <Text face="bold" size="title" style={styles.text}>
          {professional ? capitalizeWords(professional) : t(`${texts}.waitingProfessional`)}
        </Text>
        <Text style={styles.text}>
          {t(professional && message ? message : 'home:scheduledAttendance.waitingRoomScheduled.waitLittle')}
        </Text>
      </ScrollView>
      <View pointerEvents={isPastSecondTap ? 'auto' : 'none'} style={styles.footer}>
        {step === 'unreachable' && (
          <Text role="alert" style={styles.text}>
            {t('auth:login.connectionProblem')}
          </Text>
        )}
        {chamada?.tipoMeeting && action && (
          <Button title={t(action)} onPress={accept} busy={step === 'checking'} fullWidth />
        )}
        <ButtonCancelAppointment
          btnVisible={
            status === (isSchedule ? AttendanceStatus.ATENDI_INI : AttendanceStatus.AGUARDANDO_ATEND)
          }
          scheduled={isSchedule}
          idAttendance={filaAtendimento?.idAtendimento}
          idProtocol={filaAtendimento?.idProtocolo}
          professionalTypeId={filaAtendimento?.idTipoProfissional}
          professionalTypeLabel={filaAtendimento?.tipoProfissional}
          paymentMethod={filaAtendimento?.metodoPagamento}
          noServiceAttendanceInfo={filaAtendimento}
          scheduledNoPreference={!isSchedule && Boolean(filaAtendimento?.idPreFila)}
        />
        <Link
          label={t('home:scheduledAttendance.waitingRoomScheduled.speakWithSupport')}
          onPress={() => resetToSupport({})}
        />
      </View>
      <TokenModal showModal={step === 'token'} startCall={accept} onClose={askAgain} {...filaAtendimento} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.common.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { textAlign: 'center' },
  footer: { gap: 8, padding: 24, paddingBottom: 8 },
}));

import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Header } from '@/components/header/Header';
import { Text } from '@/components/text/Text';
import type { ScheduledQueueEntry } from '@/core/api/types';
import { AttendanceStatus } from '@/core/codes/attendance';
import { capitalizeWords } from '@/core/format/capitalizeWords';
import { preventGoBack, resetToHome } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { goToCall } from '@/screens/call/admission/goToCall';
import { TokenModal } from '@/screens/call/admission/TokenModal';
import { useAdmission } from '@/screens/call/admission/useAdmission';
import { isOver } from '../queueEntry';

const callCodes: string[] = [AttendanceStatus.CHAMADA_INI, AttendanceStatus.CHAMADA_REINI];

type Props = { entry?: ScheduledQueueEntry; isSchedule: boolean };

/** Stands where the waiting rooms are still to come: the state of the attendance, and the way into its call. */
export function Room({ entry, isSchedule }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  useEffect(() => preventGoBack(navigation), [navigation]);

  const hasLeft = !entry || isOver(entry);
  useEffect(() => {
    if (hasLeft) resetToHome();
  }, [hasLeft]);

  const { chamada, filaAtendimento } = entry ?? {};
  const status = filaAtendimento?.status ?? chamada?.statusFila;
  const professional = filaAtendimento?.nomeProfissional ?? chamada?.nomeProfissional;
  const { step, accept, askAgain } = useAdmission(chamada?.idAtendimento, () =>
    goToCall(
      {
        ...chamada,
        isSchedule,
        nomeProfissional: professional,
        idProfissional: filaAtendimento?.idProfissional ?? chamada?.idProfissional,
        fotoProfissional: chamada?.urlFoto,
        sexoProfissional: chamada?.sexo,
        professionalTypeLabel: filaAtendimento?.tipoProfissional,
      },
      isSchedule ? undefined : { ringCount: 0, status },
    ),
  );

  return (
    <View style={styles.page}>
      <Header label={t('home:immediateAttendance.waitingRoom.waitingRoom')} />
      <View style={styles.content}>
        <Text face="bold" size="subtitle" style={styles.text}>
          {professional
            ? capitalizeWords(professional)
            : t('home:immediateAttendance.waitingRoom.waitingProfessional')}
        </Text>
        <Text style={styles.text}>{status}</Text>
        {step === 'shut' && (
          <Text role="alert" style={styles.text}>
            {t('auth:login.connectionProblem')}
          </Text>
        )}
        {chamada && callCodes.includes(status ?? '') && (
          <Button
            title={t('home:immediateAttendance.waitingRoom.startQuery')}
            onPress={accept}
            busy={step === 'checking'}
            style={styles.button}
          />
        )}
      </View>
      <TokenModal showModal={step === 'token'} nomeProfissional={professional} onClose={askAgain} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.common.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'center' },
}));

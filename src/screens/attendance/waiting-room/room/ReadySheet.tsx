import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { AttendanceStatus } from '@/core/codes/attendance';
import type { Call } from '@/flows/admission/types';
import type { AdmissionStep } from '@/flows/admission/useAdmission';
import { Caller } from './Caller';

type Props = {
  isVisible: boolean;
  call: Call;
  status?: string;
  step: AdmissionStep;
  onAccept: () => void;
};

const texts = 'home:immediateAttendance.waitingRoom';

/**
 * Leads into the call in which the professional waits. It cannot be closed, because there is no other
 * way into the call.
 */
export function ReadySheet({ isVisible, call, status, step, onAccept }: Props) {
  const { t } = useTranslation();
  const isFirstCall = status === AttendanceStatus.CHAMADA_INI;
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.allReady`)}
      footer={
        <>
          {step === 'unreachable' && (
            <Text role="alert" style={styles.centred}>
              {t('auth:login.connectionProblem')}
            </Text>
          )}
          <Button
            title={t(isFirstCall ? `${texts}.startQuery` : `${texts}.goBack`)}
            onPress={onAccept}
            // The queue's status may report the call before the record of the call arrives.
            busy={step === 'checking' || !call.tipoMeeting}
            fullWidth
          />
        </>
      }
    >
      <Caller
        photo={call.fotoProfissional}
        type={call.professionalTypeId}
        sex={call.sexoProfissional}
        name={call.nomeProfissional}
        text={t(`${texts}.isWaiting`)}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
});

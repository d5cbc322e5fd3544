import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ConnectionTest, LostConnection } from '@/assets/drawings/connection';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';
import { callTestResultOf, type TestResult } from './scheduledResult';
import { useScheduledResult } from './useScheduledResult';

const texts = 'components:scheduledCallTestCompleted';

type Props = TestResult & { isVisible: boolean; closeModal: () => void };

/** Shows the result of the call test for an appointment, and what the patient can do next. */
export function ScheduledCallTestResultModal({ isVisible, closeModal, ...test }: Props) {
  const { t } = useTranslation();
  const { sentence, needsHelp } = callTestResultOf(test);
  const { goToAppointments, callSupport, reschedule, canReschedule, isRescheduling } =
    useScheduledResult(closeModal);

  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.testCompleted`)}
      onClose={closeModal}
      footer={
        <>
          <Button title={t(`${texts}.goToAppointments`)} onPress={goToAppointments} fullWidth />
          {needsHelp && <Button title={t(`${texts}.callSupport`)} onPress={callSupport} outline fullWidth />}
          {needsHelp && canReschedule && (
            <Link
              label={t(`${texts}.reschedule`)}
              onPress={reschedule}
              disabled={isRescheduling}
              aria-busy={isRescheduling}
            />
          )}
        </>
      }
    >
      <ThemedSvgImage
        svg={
          sentence === 'connectionInstable' ? (
            <LostConnection height={140} />
          ) : (
            <ConnectionTest height={140} />
          )
        }
        containerStyle={styles.picture}
      />
      <Text>{t(`${texts}.${sentence}`)}</Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });

import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; goForward: () => void; close: () => void };

const texts = 'auth:newSignup.healthInsurance.healthInsuranceNotLinkedModal';

/** Shown if the platform has no contract with the patient's health plan. `close` ends the sign-up. */
export function HealthInsuranceNotLinked({ isVisible, goForward, close }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.noPlan`)}
      onClose={close}
      closesBy="cross"
      footer={
        <>
          <Button title={t(`${texts}.continue`)} onPress={goForward} fullWidth />
          <Button title={t(`${texts}.cancel`)} onPress={close} outline fullWidth />
        </>
      }
    >
      <Text>{t(`${texts}.noPlanAtPlatform`)}</Text>
      <Text>{t(`${texts}.youWillContinue`)}</Text>
    </Sheet>
  );
}

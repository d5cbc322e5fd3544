import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; close: () => void };

const texts = 'auth:newSignup.healthInsurance.healthInsuranceNotPermitSignupModal';

/** Shown if the health plan opens the accounts of its members itself. `close` ends the sign-up. */
export function HealthInsuranceNotPermitSignupModal({ isVisible, close }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.weWillContactYou`)}
      onClose={close}
      closesBy="cross"
      footer={<Button title={t(`${texts}.okUnderstand`)} onPress={close} fullWidth />}
    >
      <Text>{t(`${texts}.toFinish`)}</Text>
    </Sheet>
  );
}

import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; message?: string; setInvisible: () => void };

const texts = 'auth:newSignup.healthInsuranceNumber.modalEligibility';

/** Shows why the health plan has refused the card. */
export function ModalEligibility({ isVisible, message, setInvisible }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.attention`)}
      onClose={setInvisible}
      footer={<Button title={t(`${texts}.ok`)} onPress={setInvisible} fullWidth />}
    >
      <Text>{message}</Text>
    </Sheet>
  );
}

import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; setInvisible: () => void };

const texts = 'auth:newSignup.cpf.activeAccountModal';

/**
 * Shown if a health plan or an employer has already opened an account for the patient, who only has to activate it.
 */
export function ActivateAccountModal({ isVisible, setInvisible }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.finish`)}
      onClose={setInvisible}
      footer={<Button title={t(`${texts}.finishAccountCreation`)} onPress={setInvisible} fullWidth />}
    >
      <Text>{t(`${texts}.youCpf`)}</Text>
      <Text>{t(`${texts}.finishAccount`)}</Text>
    </Sheet>
  );
}

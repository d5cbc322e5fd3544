import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = {
  isVisible: boolean;
  accessAccount: () => void;
  createAccount: () => void;
  setInvisible: () => void;
};

const texts = 'auth:newSignup.cpf.modalAlreadyActive';

/** Shown if the patient already has an active account. They can sign in to it or create another one. */
export function ModalAlreadyActive({ isVisible, accessAccount, createAccount, setInvisible }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.youHaveAccount`)}
      onClose={setInvisible}
      footer={
        <>
          <Button title={t(`${texts}.accessAccount`)} onPress={accessAccount} fullWidth />
          <Button title={t(`${texts}.createAccount`)} onPress={createAccount} outline fullWidth />
        </>
      }
    >
      <Text>{t(`${texts}.youIdentified`)}</Text>
    </Sheet>
  );
}

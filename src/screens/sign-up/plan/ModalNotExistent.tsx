import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = {
  isVisible: boolean;
  /** `isOver` is true if the patient has confirmed that the holder must sign up first. This sign-up then ends. */
  setInvisible: (isOver: boolean) => void;
};

const texts = 'auth:newSignup.beneficiary.modalNotExistent';

export function ModalNotExistent({ isVisible, setInvisible }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.noAccount`)}
      onClose={() => setInvisible(false)}
      footer={<Button title={t(`${texts}.okUnderstand`)} onPress={() => setInvisible(true)} fullWidth />}
    >
      <Text>{t(`${texts}.weSee`)}</Text>
    </Sheet>
  );
}

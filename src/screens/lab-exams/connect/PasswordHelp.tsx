import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';

type Props = { isVisible: boolean; onClose: () => void; onRecover: () => void };

const texts = 'home:labExams.connectLabForm.modalLabPassword';
const answers = [
  [`${texts}.whereFindMyPassword`, `${texts}.passwordInProtocol`],
  [`${texts}.howRecoverPassword`, `${texts}.accessTheButton`],
] as const;

/** Explains where the patient finds the password of the laboratory. */
export function PasswordHelp({ isVisible, onClose, onRecover }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t('home:labExams.connectLabForm.labForm.password')}
      onClose={onClose}
      closesBy="tapBeside"
      footer={<Button title={t(`${texts}.recoverMyPassword`)} onPress={onRecover} fullWidth />}
    >
      {answers.map(([question, answer]) => (
        <View key={question} style={{ gap: 4 }}>
          <Text face="bold">{t(question)}</Text>
          <Text quiet>{t(answer)}</Text>
        </View>
      ))}
    </Sheet>
  );
}

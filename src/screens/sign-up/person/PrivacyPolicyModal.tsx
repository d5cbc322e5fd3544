import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { Button } from '@/components/button/Button';
import { Document } from '@/components/document/Document';
import { Sheet } from '@/components/page/Sheet';
import { environment } from '@/core/environment';

type Props = { isVisible: boolean; setInvisible: () => void };

const texts = 'auth:newSignup.contact.privacyPolicyModal';

export function PrivacyPolicyModal({ isVisible, setInvisible }: Props) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const title = t(`${texts}.privacyPolicy`);
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      onClose={setInvisible}
      footer={<Button title={t(`${texts}.close`)} onPress={setInvisible} fullWidth />}
      scrolls={false}
    >
      <Document
        uri={environment.signUpPrivacyUrl}
        title={title}
        style={{ height: height / 2, margin: 16, marginBottom: 0, borderRadius: 8 }}
      />
    </Sheet>
  );
}

import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { environment } from '@/core/environment';
import { makeStyles } from '@/core/theme';
import { PdfPage } from '@/platform/pdfPage';

type Props = { isVisible: boolean; setInvisible: () => void };

const texts = 'auth:newSignup.contact.privacyPolicyModal';

export function PrivacyPolicyModal({ isVisible, setInvisible }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const title = t(`${texts}.privacyPolicy`);
  return (
    <Sheet
      isVisible={isVisible}
      title={title}
      onClose={setInvisible}
      foot={<Button title={t(`${texts}.close`)} onPress={setInvisible} fullWidth />}
      scrolls={false}
    >
      <View style={[styles.document, { height: height / 2 }]}>
        <PdfPage uri={environment.signUpPrivacyUrl} title={title} />
      </View>
    </Sheet>
  );
}

const useStyles = makeStyles((colors) => ({
  document: {
    margin: 16,
    marginBottom: 0,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.neutral[100],
  },
}));

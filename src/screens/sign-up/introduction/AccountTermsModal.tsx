import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { accented } from '@/components/text/Accent';
import { Text } from '@/components/text/Text';
import { environment } from '@/core/environment';
import { openInBrowser } from '@/flows/web-office/openAddress';

type Props = { isVisible: boolean; setInvisible: () => void; goForward: () => void };

const texts = 'auth:newSignup.accountTermsModal';

/** Explains when the patient can have the account deleted, with a link to the data protection law. */
export function AccountTermsModal({ isVisible, setInvisible, goForward }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.attention`)}
      onClose={setInvisible}
      footer={<Button title={t(`${texts}.continue`)} onPress={goForward} fullWidth />}
    >
      <Text>
        {accented(
          [`${t(`${texts}.youCanRequest`)} `, t(`${texts}.lgpd`), ` ${t(`${texts}.lgpdDescription`)}`],
          () => void openInBrowser(environment.dataProtectionLawUrl),
        )}
      </Text>
    </Sheet>
  );
}

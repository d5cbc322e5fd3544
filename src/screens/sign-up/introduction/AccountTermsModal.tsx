import { useTranslation } from 'react-i18next';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { environment } from '@/core/environment';
import { makeStyles } from '@/core/theme';
import { openOutside } from '@/flows/web-office/openAddress';

type Props = { isVisible: boolean; setInvisible: () => void; goForward: () => void };

const texts = 'auth:newSignup.accountTermsModal';

/** What becomes of her data, and by which law. */
export function AccountTermsModal({ isVisible, setInvisible, goForward }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  return (
    <Sheet
      isVisible={isVisible}
      title={t(`${texts}.attention`)}
      onClose={setInvisible}
      foot={<Button title={t(`${texts}.continue`)} onPress={goForward} fullWidth />}
    >
      <Text>
        {t(`${texts}.youCanRequest`)}{' '}
        <Text
          role="link"
          onPress={() => void openOutside(environment.dataProtectionLawUrl)}
          style={styles.link}
        >
          {t(`${texts}.lgpd`)}
        </Text>{' '}
        {t(`${texts}.lgpdDescription`)}
      </Text>
    </Sheet>
  );
}

const useStyles = makeStyles((colors) => ({
  link: { textDecorationLine: 'underline', color: colors.primary[300] },
}));

/*
 * Confirms that the mail is on its way and names the address it went to. The address comes with
 * the route, and the screen sends no request itself. Its only way on is back to the login.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { useScreen } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { MailDrawing } from './MailDrawing';
import { SvgImageSanlo } from './SvgImageSanlo';

/**
 * Chosen once, when the module loads. Both candidates take the drawing as an element in `svg`, so
 * the screen need not know which one it renders.
 */
const InBrandColours = ThemeAssets.appType === 'sanlo' ? SvgImageSanlo : ThemedSvgImage;

/** Shows the address that has received the link for a new password. */
export default function VerifyEmail() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigation, params } = useScreen<'VerifyEmail'>();
  const { email } = params;

  // Replaces this screen instead of adding one, so the confirmation does not stay in the history
  // below the login.
  const openLogin = () => navigation.replace('Login');

  return (
    <Page title={t('auth:forgotPassword.verifyEmail.forgotPassword')} onBack={openLogin} hasVersion={false}>
      <View style={styles.notice}>
        <InBrandColours svg={<MailDrawing width={200} />} />
        <Text role="heading" aria-level={1} face="bold" size="title" style={styles.text}>
          {t('auth:forgotPassword.verifyEmail.verifyEmail')}
        </Text>
        <Text style={styles.text}>
          {t('auth:forgotPassword.verifyEmail.recoverLink')}{' '}
          <Text face="bold" style={styles.address}>
            {email}
          </Text>
          .
        </Text>
        <Text quiet style={styles.text}>
          {t('auth:forgotPassword.verifyEmail.justClick')}
        </Text>
      </View>
    </Page>
  );
}

const useStyles = makeStyles((colors) => ({
  notice: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  // Long addresses break instead of widening the text.
  text: { maxWidth: '100%', textAlign: 'center' },
  address: { color: colors.primary[300] },
}));

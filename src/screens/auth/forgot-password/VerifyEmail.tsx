import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { Header } from '@/components/header/Header';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import type { AuthRoutes } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { MailDrawing } from './MailDrawing';
import { SvgImageSanlo } from './SvgImageSanlo';

const InBrandColours = ThemeAssets.appType === 'sanlo' ? SvgImageSanlo : ThemedSvgImage;

/** Tells where the link to a new password was sent. */
export default function VerifyEmail() {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation<NativeStackNavigationProp<AuthRoutes, 'VerifyEmail'>>();
  const { email } = useRoute<RouteProp<AuthRoutes, 'VerifyEmail'>>().params;

  return (
    <View style={styles.screen}>
      <Header
        label={t('auth:forgotPassword.verifyEmail.forgotPassword')}
        titleOnLeft
        icon="back"
        handlePress={() => navigation.replace('Login')}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <InBrandColours svg={<MailDrawing width={240} />} />
        <Text role="heading" aria-level={2} face="bold" size="title" style={styles.title}>
          {t('auth:forgotPassword.verifyEmail.verifyEmail')}
        </Text>
        <Text style={styles.text}>
          {t('auth:forgotPassword.verifyEmail.recoverLink')}{' '}
          <Text face="bold" style={styles.address}>
            {email}
          </Text>
          .
        </Text>
        <Text style={styles.text}>{t('auth:forgotPassword.verifyEmail.justClick')}</Text>
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.common.white },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: 24,
  },
  title: { marginTop: 16, textAlign: 'center' },
  // Long addresses break instead of widening the text.
  text: { maxWidth: '100%', textAlign: 'center' },
  address: { color: colors.primary[300] },
}));

import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { Linking, ScrollView, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Button } from '@/components/button/Button';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Text } from '@/components/text/Text';
import { ThemeAssets, ThemePalette } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { useTermsOfUse } from './useTermsOfUse';

/** The clinic's terms in a few words, which a patient accepts once before she enters. */
export default function TermsOfUse() {
  const { t } = useTranslation();
  const styles = useStyles();
  const { clinicName, step, handleTermsOfUse, closeMessage, goBack } = useTermsOfUse();
  const isBusy = step === 'accepting';

  return (
    <View style={styles.screen}>
      <Touchable aria-label={t('controls:back')} onPress={goBack} reach={14} style={styles.back}>
        <Svg width={16} height={16} viewBox="0 0 16 16" fill="none">
          <Path
            d="M15 8H1.5M7.5 1.5L1 8l6.5 6.5"
            stroke={ThemePalette.neutral300}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
      </Touchable>
      <ScrollView style={styles.text} contentContainerStyle={styles.paragraphs}>
        <View>
          <Text role="heading" aria-level={1} face="bold" style={styles.title}>
            {t('auth:termsOfUse.termsOfUse')}
          </Text>
          <Text size="caption" style={styles.clinic}>
            {clinicName}
          </Text>
        </View>
        <Summary />
      </ScrollView>
      <Button
        title={t(isBusy ? 'auth:termsOfUse.wait' : 'auth:termsOfUse.readAndAgree')}
        disabled={isBusy}
        onPress={handleTermsOfUse}
        outline
        fullWidth
        minHeight={50}
      />
      <SimpleModal
        modalVisible={step === 'failed'}
        modalMessage={t('auth:termsOfUse.error')}
        onPress={closeMessage}
      />
    </View>
  );
}

function Summary() {
  const { t } = useTranslation();
  const styles = useStyles();
  const openTerms = () => void Linking.openURL(ThemeAssets.termsOfUse).catch(() => {});
  return (
    <>
      <Text>
        {t('auth:termsOfUse.weOf')} <Text face="bold">{t('auth:termsOfUse.velmora')}</Text>
        {t('auth:termsOfUse.considerOurRelation')} <Text face="bold">{t('auth:termsOfUse.users')}</Text>{' '}
        {t('auth:termsOfUse.mustBe')}
      </Text>
      <Text>{t('auth:termsOfUse.weKnow')}</Text>
      <Text>{t('auth:termsOfUse.thenDispose')}</Text>
      <Text>
        {t('auth:termsOfUse.forCompression')} <Text face="bold">{t('auth:termsOfUse.platform')}</Text>
        {t('auth:termsOfUse.readOur')}{' '}
        <Text role="link" size="subtitle" onPress={openTerms} style={styles.link}>
          {t('auth:termsOfUse.termsAndConditions')}
        </Text>
      </Text>
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: {
    flex: 1,
    width: '100%',
    maxWidth: 480,
    alignSelf: 'center',
    padding: 24,
    backgroundColor: colors.common.white,
  },
  back: { alignSelf: 'flex-start' },
  title: { fontSize: 28, lineHeight: 36, color: colors.primary[300] },
  clinic: { textTransform: 'uppercase', color: colors.neutral[300] },
  text: { flex: 1, marginVertical: 16 },
  paragraphs: { gap: 16 },
  link: { textDecorationLine: 'underline', color: colors.primary[300] },
}));

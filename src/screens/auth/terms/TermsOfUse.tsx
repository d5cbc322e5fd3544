import { useTranslation } from 'react-i18next';
import { Linking, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { SimpleModal } from '@/components/modal/SimpleModal';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { useTermsOfUse } from './useTermsOfUse';

/** A summary of the clinic's terms. The patient accepts them once, before entering the clinic. */
export default function TermsOfUse() {
  const { t } = useTranslation();
  const { clinicName, step, handleTermsOfUse, closeMessage, goBack } = useTermsOfUse();
  const isBusy = step === 'accepting';

  return (
    <>
      <Page
        title={clinicName}
        onBack={goBack}
        heading={t('auth:termsOfUse.termsOfUse')}
        footer={
          <Button
            title={t(isBusy ? 'auth:termsOfUse.wait' : 'auth:termsOfUse.readAndAgree')}
            disabled={isBusy}
            onPress={handleTermsOfUse}
            fullWidth
          />
        }
      >
        <Summary />
      </Page>
      <SimpleModal
        modalVisible={step === 'failed'}
        modalMessage={t('auth:termsOfUse.error')}
        onPress={closeMessage}
      />
    </>
  );
}

function Summary() {
  const { t } = useTranslation();
  const styles = useStyles();
  // Opening fails on a phone without a browser, which can't show the terms anyway.
  const openTerms = () => void Linking.openURL(ThemeAssets.termsOfUse).catch(() => {});
  return (
    <View style={styles.paragraphs}>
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
        <Text role="link" face="semiBold" onPress={openTerms} style={styles.link}>
          {t('auth:termsOfUse.termsAndConditions')}
        </Text>
      </Text>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  paragraphs: { gap: 16 },
  link: { textDecorationLine: 'underline', color: colors.primary[300] },
}));

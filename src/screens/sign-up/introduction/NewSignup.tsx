import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { NewPatient } from '@/assets/drawings/signUp';
import { Button } from '@/components/button/Button';
import { Logo } from '@/components/logo/Logo';
import { Card } from '@/components/page/Card';
import { Page } from '@/components/page/Page';
import { useAfterSheet } from '@/components/page/useAfterSheet';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';
import { ThemedSvgImage } from '@/core/theme';
import { AccountTermsModal } from './AccountTermsModal';

/** Lists what a patient needs to create an account. */
export default function NewSignup() {
  const { t } = useTranslation();
  const { navigation } = useScreen<'NewSignup'>();
  const isTallScreen = useWindowDimensions().height >= 700;
  const afterSheet = useAfterSheet();
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);

  function goForward() {
    setIsNoticeOpen(false);
    afterSheet(() => navigation.replace('NewSignupFlow'));
  }

  return (
    <>
      <Page
        onBack={navigation.goBack}
        hasPatient={false}
        footer={
          <Button title={t('auth:newSignup.okUnderstand')} onPress={() => setIsNoticeOpen(true)} fullWidth />
        }
      >
        <View style={styles.picture}>
          <Logo width={188} />
          <ThemedSvgImage svg={<NewPatient height={isTallScreen ? 200 : 160} />} />
        </View>
        <Card>
          <Text role="heading" aria-level={1} face="bold" size="subtitle">
            {t('auth:newSignup.letsStart')}
          </Text>
          <Text>{t('auth:newSignup.toCreate')}</Text>
          <View>
            <Text>{`•  ${t('auth:newSignup.cpfNumber')}`}</Text>
            <Text>{`•  ${t('auth:newSignup.fullName')}`}</Text>
            <Text>{`•  ${t('auth:newSignup.cellphone')}`}</Text>
          </View>
        </Card>
      </Page>
      <AccountTermsModal
        isVisible={isNoticeOpen}
        setInvisible={() => setIsNoticeOpen(false)}
        goForward={goForward}
      />
    </>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});

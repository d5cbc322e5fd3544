import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { useScreen } from '@/core/navigation';

/** Shows the clinic's information for patients who book with a doctor for the first time. */
export default function FirstAttendance() {
  const { t } = useTranslation();
  const { navigation, params } = useScreen<'FirstAttendance'>();
  return (
    <Page
      title={t('others:util.doctorLabel')}
      onBack={navigation.goBack}
      footer={
        <>
          <Text face="bold">{t('home:firstAttendance.wantContinue')}</Text>
          <Button
            title={t('home:firstAttendance.continueSchedule')}
            onPress={() => navigation.navigate('Schedule')}
            fullWidth
          />
          <Link
            label={t('home:firstAttendance.goBack')}
            onPress={() => navigation.navigate('Home', { screen: 'BottomTabs' })}
          />
        </>
      }
    >
      <View style={{ gap: 16 }}>
        <Text face="bold">{params.textoPrimeiroAtendimento}</Text>
        <Text>{params.textoPrimeiroAtendimentoComplemento}</Text>
      </View>
    </Page>
  );
}

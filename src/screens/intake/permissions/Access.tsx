import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { CameraAndMicrophone } from '@/assets/drawings/guide';
import { Button } from '@/components/button/Button';
import { Card } from '@/components/page/Card';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/text/Text';
import { waysEnum } from '@/core/codes/attendance';
import { useScreen } from '@/core/navigation';
import { ThemedSvgImage, useColors } from '@/core/theme';
import { requestPermissions } from '@/platform/permissions';
import { logCustomEvent } from '@/store/analytics';

/** Explains the permissions before the system asks for them. The patient continues, whatever the answers are. */
export default function Access() {
  const { t } = useTranslation();
  const { primary } = useColors();
  const { navigation, params } = useScreen<'Access'>();
  const { way, professionalTypeId, professionalTypeLabel, paymentData = {} } = params;

  async function handlePermissions() {
    logCustomEvent('ok_tela_acessos');
    await requestPermissions(['camera', 'microphone', 'storage']);
    // After a double tap, the first tap has already opened the next screen.
    if (navigation.isFocused()) handleNavigation();
  }

  function handleNavigation() {
    if (way === waysEnum.PERMISSIONS_SCHEDULED) {
      return navigation.navigate('AppointmentGuide', { professionalTypeId, professionalTypeLabel });
    }
    navigation.navigate('Home', {
      screen: 'AttendanceAttachment',
      params: { paymentData, isAsked: true },
    });
  }

  function handleCancel() {
    logCustomEvent('cancelar_tela_acessos');
    navigation.goBack();
  }

  return (
    <Page
      background="light"
      title={t('screens:access.queryGuide')}
      heading={t('screens:access.allowAccess')}
      footer={
        <>
          <Button title={t('screens:access.ok')} onPress={handlePermissions} fullWidth />
          <Button title={t('screens:access.cancelSchedule')} onPress={handleCancel} outline fullWidth />
        </>
      }
    >
      <Card>
        <View style={{ alignItems: 'center', paddingVertical: 16 }}>
          <ThemedSvgImage svg={<CameraAndMicrophone height={180} />} />
        </View>
        <Text>{t('screens:access.allowAccessWhenRequired')}</Text>
        <Text face="bold" style={{ color: primary[300] }}>
          {t('screens:access.requiredToQuery')}
        </Text>
      </Card>
    </Page>
  );
}

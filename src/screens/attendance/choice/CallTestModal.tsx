import { useTranslation } from 'react-i18next';
import { ConnectionTest } from '@/assets/drawings/connection';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';

type Props = { showCallTestModal: boolean; closeCallTestModal: () => void; goTestCall: () => void };

/** Offers the call test, which comes before every immediate consultation. */
export function CallTestModal({ showCallTestModal, closeCallTestModal, goTestCall }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet
      isVisible={showCallTestModal}
      title={t('home:chooseAttendance.callTestModal.testTheCall')}
      onClose={closeCallTestModal}
      footer={
        <>
          <Button
            title={t('home:chooseAttendance.callTestModal.testCall')}
            onPress={() => {
              closeCallTestModal();
              goTestCall();
            }}
            fullWidth
          />
          <Button
            title={t('home:chooseAttendance.callTestModal.goBack')}
            onPress={closeCallTestModal}
            outline
            fullWidth
          />
        </>
      }
    >
      <ThemedSvgImage svg={<ConnectionTest />} containerStyle={{ alignSelf: 'center' }} />
      <Text>{t('home:chooseAttendance.callTestModal.toTest')}</Text>
    </Sheet>
  );
}

import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PhoneToOffice } from '@/assets/drawings/home';
import { Button } from '@/components/button/Button';
import { Sheet } from '@/components/page/Sheet';
import { Text } from '@/components/text/Text';
import { ThemedSvgImage } from '@/core/theme';
import { handleOQPress } from '@/flows/web-office/handleOQPress';

/** Says that the app's service for this brand has ended. The only button opens the web office. */
export function ModalDisableOQ({ showModal }: { showModal: boolean }) {
  const { t } = useTranslation();
  const { height, fontScale } = useWindowDimensions();
  const [isOpening, setIsOpening] = useState(false);

  async function openOffice() {
    setIsOpening(true);
    await handleOQPress({ office: 'oq-virtual-office', opensIn: 'browser' });
    setIsOpening(false);
  }

  // Shrinks the picture on small phones and with a large system font, so that the button stays visible.
  const pictureHeight = Math.min(200, Math.max(80, (height * 0.4) / fontScale - 140));
  return (
    <Sheet
      isVisible={showModal}
      title={t('home:doctorList.modalDisableOQ.title')}
      footer={
        <Button
          title={t('home:doctorList.modalDisableOQ.access')}
          onPress={openOffice}
          busy={isOpening}
          fullWidth
        />
      }
    >
      <Text>
        {t('home:doctorList.modalDisableOQ.description1')}
        <Text face="bold">{` ${t('home:doctorList.modalDisableOQ.description2')} `}</Text>
        {t('home:doctorList.modalDisableOQ.description3')}
      </Text>
      <ThemedSvgImage svg={<PhoneToOffice height={pictureHeight} />} containerStyle={styles.picture} />
      <Text>{t('home:doctorList.modalDisableOQ.redirect')}</Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });

import { useTranslation } from 'react-i18next';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ThemedSvgImage } from '@/core/theme';
import { Button } from '../button/Button';
import { Link } from '../link/Link';
import { Sheet } from '../page/Sheet';
import { Text } from '../text/Text';
import { RingingPhone } from './RingingPhone';

export type PermissionPromptProps = {
  visible: boolean;
  /** Title of the button, which calls `onPress2`. */
  titleButton1: string;
  onPress2: () => void;
  /** Title of the link below it, which calls `onPress1`. */
  titleButton2: string;
  onPress1: () => void;
};

/** Explains why the app needs the permission to appear over other apps, before the system asks for it. */
export function PermissionPrompt({
  visible,
  titleButton1,
  onPress2,
  titleButton2,
  onPress1,
}: PermissionPromptProps) {
  const { t } = useTranslation();
  // Both answers have to be visible on a small phone.
  const pictureHeight = Math.min(140, useWindowDimensions().height * 0.15);

  return (
    <Sheet
      isVisible={visible}
      title={t('components:slideNotificationModal.helpUs')}
      footer={
        <>
          <Button title={titleButton1} onPress={onPress2} fullWidth />
          <Link label={titleButton2} onPress={onPress1} />
        </>
      }
    >
      <ThemedSvgImage svg={<RingingPhone height={pictureHeight} />} containerStyle={styles.picture} />
      <Text>{t('components:slideNotificationModal.description1')}</Text>
    </Sheet>
  );
}

const styles = StyleSheet.create({ picture: { alignItems: 'center' } });

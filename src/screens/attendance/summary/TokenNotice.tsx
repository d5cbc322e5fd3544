import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SecurityCode } from '@/assets/home/illustrations';
import { Icon } from '@/assets/kit/Icon';
import { Link } from '@/components/link/Link';
import { Text } from '@/components/text/Text';
import { makeStyles, ThemedSvgImage } from '@/core/theme';

/** Some insurers let nobody into a call without a code of theirs: the patient gets it ready meanwhile. */
export function TokenNotice() {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isRead, setIsRead] = useState(false);
  const close = () => setIsRead(true);
  if (isRead) return null;
  return (
    <View style={styles.notice}>
      <Touchable aria-label={t('controls:close')} onPress={close} reach={16} style={styles.cross}>
        <Icon name="close" />
      </Touchable>
      <ThemedSvgImage svg={<SecurityCode height={96} />} containerStyle={styles.drawing} />
      <Text size="small">{t('home:triage.confirmAttendance.mainText')}</Text>
      <Link
        label={t('home:triage.confirmAttendance.buttonText')}
        onPress={close}
        customStyle
        style={styles.action}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  notice: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderColor: colors.neutral[100],
    borderRadius: 8,
    backgroundColor: colors.common.white,
  },
  cross: { position: 'absolute', top: 16, right: 16, zIndex: 1 },
  drawing: { alignSelf: 'center' },
  action: { alignSelf: 'flex-end' },
}));

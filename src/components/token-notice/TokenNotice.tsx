import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SecurityCode } from '@/assets/drawings/home';
import { Icon } from '@/assets/kit/Icon';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectClinicData } from '@/store/slices/clinicConfig';
import { Link } from '../link/Link';
import { Text } from '../text/Text';

type Props = { text: string; action: string };

/** Asks the patient to have the insurer's code ready. Only shown if the clinic requires the code before a call. */
export function TokenNotice({ text, action }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  const [isRead, setIsRead] = useState(false);
  const close = () => setIsRead(true);
  const isWanted = useAppSelector((state) =>
    Boolean(selectClinicData(state)?.flagLiberarChamadaPorTokenAutorizacaoExterno),
  );
  if (!isWanted || isRead) return null;
  return (
    <View style={styles.notice}>
      <Touchable aria-label={t('controls:close')} onPress={close} reach={16} style={styles.cross}>
        <Icon name="close" />
      </Touchable>
      <ThemedSvgImage svg={<SecurityCode height={96} />} containerStyle={styles.drawing} />
      <Text size="small">{text}</Text>
      <Link label={action} onPress={close} customStyle style={styles.action} />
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

import { Touchable } from 'kairu-app-components/shared';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Icon } from '@/assets/kit/Icon';
import { Text } from '@/components/text/Text';
import { ThemeAssets } from '@/core/brand';
import { environment } from '@/core/environment';
import { makeStyles, useColors } from '@/core/theme';
import { handleOQPress } from '@/flows/web-office/handleOQPress';
import { useAppSelector } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';

/** Informs patients of the brand "orquilo" that the app's service has ended. */
export function EndOfServiceBanner() {
  const { t } = useTranslation();
  const styles = useStyles();
  const colors = useColors();
  const email = useAppSelector((state) => selectChosenProfile(state).paciente?.email);
  const isExempt = Boolean(email) && email === environment.endOfServiceExemptEmail;
  const [isOpen, setIsOpen] = useState(true);
  if (ThemeAssets.appType !== 'orquilo' || isExempt || !isOpen) return null;

  return (
    <View style={styles.box}>
      <View style={styles.top}>
        <Icon name="info" color={colors.info[400]} />
        <Text face="bold" style={styles.heading}>
          {t('home:doctorList.oqImportant')}
        </Text>
        <Touchable aria-label={t('controls:close')} reach={20} onPress={() => setIsOpen(false)}>
          <Icon name="close" color={colors.info[400]} />
        </Touchable>
      </View>
      <Text size="small">
        {t('home:doctorList.oqStartingFrom')}{' '}
        <Text size="small" face="bold">
          {t('home:doctorList.oqDeadline')}
        </Text>
        {`, ${t('home:doctorList.oqNoLongerAvailable')} ${t('home:doctorList.oqToContinue')} `}
        <Text size="small" style={styles.underlined}>
          {t('home:doctorList.oqToContinue1')}
        </Text>
      </Text>
      <Touchable reach={12} style={styles.link} onPress={() => handleOQPress({ opensIn: 'browser' })}>
        <Text size="small" face="bold" style={styles.underlined}>
          {t('home:doctorList.oqAccessPlatform')}
        </Text>
      </Touchable>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  box: {
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderColor: '#00cde6',
    borderRadius: 8,
    backgroundColor: '#e3fcff',
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flex: 1 },
  underlined: { textDecorationLine: 'underline' },
  link: { alignSelf: 'flex-start' },
}));

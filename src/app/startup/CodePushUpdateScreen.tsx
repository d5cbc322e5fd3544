import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { LogoImg } from '@/core/brand';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { allowRestart, forbidRestart } from '@/platform/updates';

/**
 * How long (ms) the patient waits for the new version. On a bad network it may take longer than an ill
 * person can wait.
 */
const timeLimit = 60_000;

/**
 * Shown while a new version is installed, which ends with a restart of the app. An incoming call
 * prevents the restart.
 */
export default function CodePushUpdateScreen() {
  const styles = useStyles();
  const { t } = useTranslation();
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const closeScreen = useEffectEvent(() => {
    if (isInFront) navigation.goBack();
  });

  useEffect(() => {
    if (!isInFront) return;
    const timer = setTimeout(() => closeScreen(), timeLimit);
    allowRestart().then((isRestarting) => {
      if (!isRestarting) closeScreen();
    });
    return () => {
      clearTimeout(timer);
      forbidRestart();
    };
  }, [isInFront]);

  return (
    <View style={styles.page}>
      <ThemedSvgImage svg={<LogoImg width={204} height={32} />} />
      <Text size="small" face="semiBold" style={styles.message}>
        {t('screens:codePushUpdateScreen.configuring')}
      </Text>
      <Loader loading size="lg" outline />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.common.white },
  message: {
    marginTop: 27,
    marginHorizontal: 53,
    marginBottom: 76,
    lineHeight: 24,
    textAlign: 'center',
    color: colors.primary[300],
  },
}));

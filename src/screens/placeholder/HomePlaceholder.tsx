import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Logo } from '@/components/logo/Logo';
import { VersionFooter } from '@/components/version-footer/VersionFooter';
import { preventGoBack } from '@/core/navigation';
import { makeStyles } from '@/core/theme';

/** Stands where the home is still to come: who is signed in, and the way to the profile menu. */
export default function HomePlaceholder() {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  useEffect(() => preventGoBack(navigation), [navigation]);

  return (
    <View style={styles.page}>
      <Logo width={170} height={35} />
      <Button
        title={t('auth:profile.personalInfo')}
        style={{ alignSelf: 'center' }}
        onPress={() => navigation.navigate('Auth', { screen: 'Profile' })}
      />
      <VersionFooter />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 32,
    backgroundColor: colors.common.white,
  },
}));

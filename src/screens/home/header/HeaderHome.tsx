/*
 * Draws the bar at the top of the home screen, with the clinic's logo on the left and the
 * patient's avatar on the right. The photo comes from the store, the logo from the caller, and a
 * tap on the avatar navigates to the profile screen inside the `Auth` navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { Touchable } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Logo } from '@/components/logo/Logo';
import { ThemeAssets } from '@/core/brand';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectChosenProfile } from '@/store/slices/chosenClinic';
import { selectUserDetails } from '@/store/slices/userDetails';
import { HomeAvatar } from './HomeAvatar';

/** The clinic's logo, and the patient's photo, which opens the profile menu. */
export function HeaderHome({ logo }: { logo?: string }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const navigation = useNavigation();
  // The brand "velmora" takes the photo from the loaded details of the user, other brands take it
  // from the chosen profile. Without a photo the value is empty and `HomeAvatar` draws its
  // silhouette.
  const photo = useAppSelector((state) =>
    ThemeAssets.appType === 'velmora' ? selectUserDetails(state).urlFoto : selectChosenProfile(state).urlFoto,
  );

  return (
    <View style={styles.bar}>
      <Logo source={logo} />
      <Touchable
        aria-label={t('auth:profile.personalInfo')}
        reach={8}
        onPress={() => navigation.navigate('Auth', { screen: 'Profile' })}
      >
        <HomeAvatar src={photo} size="sm" arrow />
      </Touchable>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.neutral[100],
    backgroundColor: colors.common.white,
  },
}));

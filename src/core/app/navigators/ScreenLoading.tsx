import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import { useIsLate } from 'kairu-app-components/shared';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Link } from '@/components/link/Link';
import { Loader } from '@/components/loader/Loader';
import { Text } from '@/components/text/Text';
import { type RootRoutes, tabNames } from '@/core/navigation';
import { makeStyles } from '@/core/theme';
import { useAppSelector } from '@/store';
import { selectPatientId } from '@/store/slices/chosenClinic';

type Props = { hasFailed: boolean; onRetry: () => void };

/** What stands in front while a screen's script is on its way, or could not be had. */
export function ScreenLoading({ hasFailed, onRetry }: Props) {
  const { t } = useTranslation();
  const styles = useStyles();
  // A sign of waiting that is gone at once would only flicker.
  const isLate = useIsLate(!hasFailed, 300);

  return (
    <View style={styles.page}>
      {hasFailed ? (
        <>
          <Text role="alert" style={styles.message}>
            {t('auth:login.connectionProblem')}
          </Text>
          <Button
            title={t('auth:newSignup.signupFailure.tryAgain')}
            onPress={onRetry}
            style={styles.button}
          />
          <WayBack />
        </>
      ) : (
        <Loader loading={isLate} size="lg" outline />
      )}
    </View>
  );
}

/** Leads home, or to the login where there is no home yet. Neither can be left for itself. */
function WayBack() {
  const { t } = useTranslation();
  const navigation = useNavigation<NavigationProp<RootRoutes>>();
  const { name } = useRoute();
  const hasHome = useAppSelector((state) => selectPatientId(state) !== undefined);
  if (name === (hasHome ? 'Home' : 'Login')) return null;

  const goBack = () =>
    hasHome
      ? navigation.navigate('Home', { screen: 'BottomTabs', params: { screen: tabNames.start() } })
      : navigation.navigate('Auth', { screen: 'Login' });
  return <Link label={t('controls:back')} onPress={goBack} />;
}

const useStyles = makeStyles((colors) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: colors.common.white,
  },
  message: { textAlign: 'center' },
  button: { alignSelf: 'center' },
}));

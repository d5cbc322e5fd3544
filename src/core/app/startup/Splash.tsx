/*
 * Shows the logo while a start runs in fixed order: update check, minimum wait, launch link, then
 * land, whose result leadOn and follow turn into a navigation. The effect owns the run; losing the
 * front or asking for another attempt marks it as outdated through isCurrent. If the platform
 * can't be reached, the splash stays and offers a retry, which starts a new run.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { LogoImg, ThemeAssets } from '@/core/brand';
import { waysEnum } from '@/core/codes/attendance';
import { navigate, type RootRoutes } from '@/core/navigation';
import { makeStyles, ThemedSvgImage } from '@/core/theme';
import { store } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { openLaunchLink } from '../links/openLink';
import { type Landing, land } from './launch';
import { lookForUpdate } from './lookForUpdate';

/**
 * In milliseconds. The wait starts after the update check, so a check that takes its full 6300 ms
 * delays the launch link to about 7800 ms.
 */
const shownFor = 1500;

/** The brand's logo, while the app finds out where this launch leads. */
export function Splash() {
  const styles = useStyles();
  const { t } = useTranslation();
  const navigation = useNavigation<NativeStackNavigationProp<RootRoutes, 'Splash'>>();
  const isInFront = useIsFocused();
  const [attempt, setAttempt] = useState(0);
  const [isUnreachable, setIsUnreachable] = useState(false);

  // As an effect event, this can be called from the run without being one of the dependencies that
  // restart it.
  const leadOn = useEffectEvent((landing: Landing) => {
    // Something else may have led the patient on meanwhile: a call, or a link.
    if (!navigation.isFocused()) return;
    if (landing.kind === 'unreachable') setIsUnreachable(true);
    // Whoever has overtaken this run leads the patient on, unless it was a sign-out.
    else if (landing.kind === 'overtaken' && !selectIsSignedIn(store.getState())) {
      follow({ kind: 'signIn' }, navigation);
    } else follow(landing, navigation);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt is another run.
  useEffect(() => {
    // Back in front, the splash begins a whole new run, including the update check.
    if (!isInFront) return;
    let isCurrent = true;
    async function start() {
      // For orquilo the check is skipped. An answer of true means that the update screen has
      // already been opened, so this run must not navigate any further.
      if (
        ThemeAssets.appType !== 'orquilo' &&
        (await lookForUpdate(() => navigate('CodePushUpdateScreen')))
      ) {
        return;
      }
      await new Promise((resolve) => setTimeout(resolve, shownFor));
      // A run outdated during the wait must leave the launch link to its successor.
      if (!isCurrent) return;
      await openLaunchLink();
      // Still in front, the splash was not where the link led.
      if (!isCurrent || !navigation.isFocused()) return;
      const landing = await land({ navigation, navigationState: navigation.getState() });
      if (isCurrent) leadOn(landing);
    }
    start();
    return () => {
      isCurrent = false;
    };
  }, [isInFront, attempt, navigation]);

  function tryAgain() {
    setIsUnreachable(false);
    // The changed number is what restarts the effect: after a failed first run, 0 becomes 1. The
    // alert is cleared first, so it is gone while the new run is under way.
    setAttempt(attempt + 1);
  }

  return (
    <View style={styles.page}>
      <ThemedSvgImage avoidWhitelabel svg={<LogoImg width={220} />} />
      {isUnreachable && (
        <View role="alert" style={styles.trouble}>
          <Text style={styles.message}>{t('auth:login.connectionProblem')}</Text>
          <Button title={t('auth:newSignup.signupFailure.tryAgain')} onPress={tryAgain} />
        </View>
      )}
    </View>
  );
}

/**
 * A kind without a case here navigates nowhere: "overtaken" with a patient still signed in leaves
 * the splash as it is, for the other run to move on.
 */
function follow(landing: Landing, navigation: NativeStackNavigationProp<RootRoutes, 'Splash'>) {
  switch (landing.kind) {
    case 'home':
      return navigation.navigate('Home', { screen: 'BottomTabs' });
    case 'secondFactor':
      return navigation.navigate('Auth', {
        screen: 'MFA',
        params: { fromLogin: false, fromMultiprofile: false, fromUseTerms: false },
      });
    case 'terms':
      return navigation.navigate('Auth', {
        screen: 'TermsOfUse',
        params: { backToLogin: true, clinic: landing.clinic },
      });
    case 'profileChoice':
      return navigation.navigate('Auth', {
        screen: 'Multiprofile',
        params: { previous_screen: 'Login', way: waysEnum.MULTIPROFILE, showModal: true, fromLogin: true },
      });
    case 'signIn':
    case 'refused':
      return navigation.navigate('Auth', { screen: 'Login' });
  }
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.common.white },
  trouble: { alignItems: 'center', gap: 16, marginTop: 40, paddingHorizontal: 32 },
  message: { textAlign: 'center' },
}));

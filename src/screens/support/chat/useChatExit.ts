import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import {
  navigationRef,
  resetToFreshHome,
  resetToHome,
  resetToLogin,
  tabNames,
  useScreen,
} from '@/core/navigation';
import { store } from '@/store';
import { selectIsSignedIn } from '@/store/slices/auth';
import { selectPatientId } from '@/store/slices/chosenClinic';
import { selectMfa, selectNeedsCode } from '@/store/slices/mfa';

/** Whether the patient may see the home screen: they have chosen a profile and passed the clinic's checks. */
function mayGoHome() {
  const state = store.getState();
  const isSecondFactorDecided = selectMfa(state).mfaActive !== undefined;
  return selectPatientId(state) !== undefined && isSecondFactorDecided && !selectNeedsCode(state);
}

/** The ways to leave the support chat. Both work whatever is below the chat. */
export function useChatExit(isChatOpen: boolean) {
  const { navigation, params } = useScreen<'Zendesk'>();

  /** Ends the chat. */
  function close() {
    const below = navigationRef.getRootState()?.routes.at(-2);
    if (below && below.name !== 'Splash') return navigation.goBack();
    if (selectIsSignedIn(store.getState())) resetToFreshHome(undefined, 'splash');
    else resetToLogin();
  }

  /** Leaves the chat open below the home screen, so that the patient can continue it later. */
  function leave() {
    if (!mayGoHome() || params.isAboveRoom) return close();
    resetToHome({ screen: tabNames.support(), schedule: true });
  }

  const onBackButton = useEffectEvent(() => {
    // The back button must not end an open chat by accident. If the page has not opened, the button leaves the screen.
    if (!isChatOpen) leave();
    return true;
  });
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!isInFront) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => onBackButton());
    return () => subscription.remove();
  }, [isInFront]);

  return { close, leave };
}

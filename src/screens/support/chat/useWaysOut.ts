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
import { selectMfa, selectOwesCode } from '@/store/slices/mfa';

/** Nobody is at home before she has chosen for whom, and has passed her clinic's checks. */
function isAtHome() {
  const state = store.getState();
  const isDecided = selectMfa(state).mfaActive !== undefined;
  return selectPatientId(state) !== undefined && isDecided && !selectOwesCode(state);
}

/** The ways out of the support chat. Each leads somewhere, whatever lies below. */
export function useWaysOut(isChatOpen: boolean) {
  const { navigation, params } = useScreen<'Zendesk'>();

  /** Ends the chat. */
  function close() {
    const below = navigationRef.getRootState()?.routes.at(-2);
    if (below && below.name !== 'Splash') return navigation.goBack();
    if (selectIsSignedIn(store.getState())) resetToFreshHome(undefined, 'splash');
    else resetToLogin();
  }

  /** Leaves a patient's chat open below her home, so that she can go on with it. */
  function leave() {
    if (!isAtHome() || params.isAboveRoom) return close();
    resetToHome({ screen: tabNames.support(), schedule: true });
  }

  const onBackButton = useEffectEvent(() => {
    // A slip of the thumb must not end a talk, but a page that never came keeps nobody.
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

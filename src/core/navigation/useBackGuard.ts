import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { counted } from 'kairu-app-components/shared';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { preventGoBack } from './preventGoBack';

/** Replaces every way back from a screen. Also works if no screen is below, where the system would close the app. */
export function useBackGuard(goBack: () => void, isOn = true) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const replaceGoBack = useEffectEvent(goBack);
  useEffect(() => (isOn ? preventGoBack(navigation, () => replaceGoBack()) : undefined), [navigation, isOn]);
  useEffect(() => {
    // The tabs handle the system's back button themselves.
    if (!isOn || navigation.getState().type === 'tab') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      const isLast = navigation.isFocused() && !navigation.canGoBack();
      if (isLast) counted(() => replaceGoBack())();
      return isLast;
    });
    return () => subscription.remove();
  }, [navigation, isOn]);
}

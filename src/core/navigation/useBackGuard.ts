import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';
import { preventGoBack } from './preventGoBack';

/** Takes the place of every way back from a screen, also where nothing lies below and the system would close the app. */
export function useBackGuard(goBack: () => void, isOn = true) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const leadBack = useEffectEvent(goBack);
  useEffect(() => (isOn ? preventGoBack(navigation, () => leadBack()) : undefined), [navigation, isOn]);
  useEffect(() => {
    // The tabs have a rule of their own for the system's button.
    if (!isOn || navigation.getState().type === 'tab') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      const isLast = navigation.isFocused() && !navigation.canGoBack();
      if (isLast) leadBack();
      return isLast;
    });
    return () => subscription.remove();
  }, [navigation, isOn]);
}

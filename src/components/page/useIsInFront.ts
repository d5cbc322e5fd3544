import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is on top. Always true for components that are mounted above all screens. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const unsubscribeFocus = navigation?.addListener('focus', onChange);
      const unsubscribeBlur = navigation?.addListener('blur', onChange);
      return () => {
        unsubscribeFocus?.();
        unsubscribeBlur?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';

/** Whether the surrounding screen is on top. Always true for components that are mounted above all screens. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);
  const watch = useCallback(
    (onChange: () => void) => {
      const endFocus = navigation?.addListener('focus', onChange);
      const endBlur = navigation?.addListener('blur', onChange);
      return () => {
        endFocus?.();
        endBlur?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(watch, () => navigation?.isFocused() ?? true);
}

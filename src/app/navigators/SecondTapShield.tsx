import type { NavigationState, PartialState } from '@react-navigation/native';
import { useIsPastSecondTap } from 'kairu-app-components/shared';
import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigationRef, watchRoutes } from '@/core/navigation';

/**
 * An invisible cover over a screen that has just opened. It catches the second tap of a double tap, which would press
 * whatever is under the finger now.
 */
export function SecondTapShield() {
  const screen = useSyncExternalStore(watchRoutes, keyInFront);
  return screen && <Shield key={screen} />;
}

const Shield = () => (useIsPastSecondTap() ? null : <View style={StyleSheet.absoluteFill} />);

const keyInFront = () => (navigationRef.isReady() ? screenInFront(navigationRef.getRootState()) : undefined);

/** The key of the current route. All tabs count as one screen, because their bar stays under the finger. */
function screenInFront(state: NavigationState | PartialState<NavigationState> | undefined) {
  let key: string | undefined;
  for (let inner = state; inner && inner.type !== 'tab'; ) {
    const route: (typeof inner.routes)[number] | undefined =
      inner.routes[inner.index ?? inner.routes.length - 1];
    key = route?.key;
    inner = route?.state;
  }
  return key;
}
